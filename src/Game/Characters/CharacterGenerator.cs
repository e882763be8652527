/*
 * Builds one whole Character from a ladder step and returns it wrapped in a new CharacterBehavior.
 * Generate runs the stages in a fixed order: birth, arts, worn gear, carried goods, then the id,
 * Init, the first hit points and the loss of some arts. The stages share nothing but the character
 * they write into, except that the main style chosen with the arts is handed on to pick the
 * weapon. An instance is meant for one Generate, because a second would add to the same lists.
 * Rolling a forge level and packing items are static and need no instance.
 */
namespace Canglan.Game.Characters;

/// <summary>Makes a whole person for a step of the title ladder: a past, arts, gear and what they carry.</summary>
sealed class CharacterGenerator(CharacterTypeAsset step, Character character)
{
    const int Experiences = 4, MostLevelOfArt = 14, ForgottenArts = 7;

    /// The gear that fits a style, the first as likely as the second.
    static readonly Dictionary<string, string[]> weaponsByStyle = new()
    {
        ["拳法"] = ["剑", "拳套"],
        ["刀法"] = ["剑", "刀"],
        ["奇门"] = ["扇", "鞭"],
        ["九流"] = ["鞭", "飞镖"],
    };

    /// For each place on the ladder, the rolls below which a piece is forged to level 4, 3, 2 and 1.
    static readonly int[][] forgeRolls =
    [
        [0, 0, 0, 0], [0, 0, 0, 35], [0, 0, 0, 50], [0, 0, 15, 65], [0, 5, 35, 80], [0, 15, 45, 90],
        [0, 35, 65, 90], [5, 25, 75, 90], [15, 35, 85, 95], [20, 40, 88, 98], [35, 55, 95, 101],
        [55, 65, 101, 101],
    ];

    static Random Random => Host.Current.Random;

    /// <summary>A grade for gear: the title's or the one below.</summary>
    int EquipmentGrade => Math.Clamp((int)step.rarity - Random.Next(2), 0, (int)Rarity.Yipin);

    /// <summary>
    /// Each row of limits ascends, so the number of limits above the roll is the level itself. With
    /// the row 0, 15, 45, 90 a roll of 30 lies below 45 and 90, which gives level 2. Rolls run from
    /// 0 to 100, so a limit of 101 is met by each of them. A title whose index has no row gives 0.
    /// </summary>
    public static int GetEquipQiangHua(string title)
    {
        var roll = Random.Next(101);
        return forgeRolls.ElementAtOrDefault(CharacterTypeMgr.Instance.GetIndex(title))?.Count(limit => roll < limit) ?? 0;
    }

    /// <summary>It tells who they were when they came into the world.</summary>
    public static string NewId(Character character) => $"{character.cNamhe}_{character.title}_{Helper.GetSNCCode()}";

    public CharacterBehavior Generate()
    {
        BeBorn();
        var style = LearnArts();
        Dress(style);
        Pack();
        // The id contains the name and the title, so it can't be made before BeBorn has set both.
        character.characterId = NewId(character);
        character.Init();
        character.Statu.FirstInitHp();
        // This runs while the full list of arts is still there, before some are forgotten.
        MakeRoomForArts();
        // Up to seven arts go at random: ten leave three, five leave none. The count is tested
        // each time because RemoveAt fails on an empty list.
        for (var i = 0; i < ForgottenArts && character.learnedGongFaDatas.Count > 0; i++)
            character.learnedGongFaDatas.RemoveAt(Random.Next(character.learnedGongFaDatas.Count));
        character.Refresh();
        return new() { character = character };
    }

    void BeBorn()
    {
        // The class of the object passed in decides the type, so the caller's factory settles it.
        character.type = character switch
        {
            PlayerCharacter => CharacterType.Player,
            BangPaiCharacter => CharacterType.BangPaiMember,
            _ => CharacterType.Npc,
        };
        // Portrait and name are both drawn by gender, so it has to be set first.
        character.gender = Random.Next(2) == 0;
        character.iconID = CharacterIcons.Instance.GetSpriteId(character.gender);
        character.cNamhe = NameMgr.Instance.GetName(character.gender);
        character.title = step.title;

        // Writing through the reference changes the character's own values; if self is a struct, a
        // plain local would change only a copy. Each roll gives 3 to 6.
        ref var self = ref character.Statu.self;
        self.gengu = Random.Next(3, 7);
        self.lingMin = Random.Next(3, 7);
        self.qili = Random.Next(3, 7);
        self.wuxing = Random.Next(3, 7);
        self.congHui = Random.Next(3, 7);
        for (var i = 0; i < Experiences; i++) character.exps.Add(ExperienceMgr.Instance.GetRandomExp().id);
        character.EnhanceExperience();
        // The upper bound is exclusive: a total of 50 adds 0 to 9 levels to each skill, while a
        // total below 10 adds none. Math.Max keeps the bound at 1 or more.
        foreach (var skill in JiyiAssetMgr.Instance.allJiYis)
            character.Skill.AddJiYiLevel(skill, Random.Next(Math.Max(1, step.totalJiyiLevel / 5)));
    }

    /// <summary>Two styles and two elements run through what they know. Returns the main style.</summary>
    string LearnArts()
    {
        var generate = GongFaGenerate.Instance;
        var main = generate.GetWuGongType(0);
        string second;
        // Draws again until the styles differ, which ends only if the generator offers at least
        // two.
        do second = generate.GetWuGongType(0);
        while (second == main);

        var arts = character.learnedGongFaDatas;
        // The position in counts is the grade and the value there is how many arts of that grade
        // to learn.
        foreach (var (kind, counts) in step.GenerateGongFaWithRarity())
        {
            for (var grade = 0; grade < counts.Length; grade++)
            {
                for (var i = 0; i < counts[grade]; i++) arts.Add(Learn(kind, grade, Helper.Between(2, MostLevelOfArt)));
            }
        }
        // Elements are dealt out by position, so this must come before the sort changes the
        // positions.
        AlignElements(arts);
        arts.Sort(art => art.rarity);
        return main;

        // Only the last arm uses a style: about 65 in 100 of those arts follow the main one, the
        // rest the second.
        GongFaData Learn(string kind, int grade, int level) => kind switch
        {
            GongFaData.LianTi => generate.GetLianTi(grade, level),
            GongFaData.QingGong => generate.GetQingGong(grade, level),
            _ => generate.GetWuGong(grade, Helper.GetChance(65) ? main : second, level),
        };
    }

    static void AlignElements(List<GongFaData> arts)
    {
        var main = AnyElement();
        var second = AnyElement();
        // The second element is derived from the main one in 80 of 100 cases: GetSheng in 32 and
        // GetNonDamage in 48. In the other 20 it stays an independent draw and may equal the main
        // one.
        if (Helper.GetChance(80)) second = Helper.GetChance(40) ? WuXingMgr.GetSheng(main) : WuXingMgr.GetNonDamage(main);

        // The cast rounds down: of ten arts the first six lean to the main element and the last
        // four to the second. Even so, 70 in 100 get a random element instead.
        var ofMain = (int)(0.65f * arts.Count);
        for (var i = 0; i < arts.Count; i++)
            arts[i].wuXing = Helper.GetChance(70) ? AnyElement() : i < ofMain ? main : second;

        static WuXingXiangXing AnyElement() => (WuXingXiangXing)Random.Next(5);
    }

    void Dress(string style)
    {
        // The style must be a key of weaponsByStyle, or the lookup throws. The weapon rolls its
        // own material, while armour and jewels share the one drawn next.
        character.wp = EquipmentFactory.GenerateWeapon(weaponsByStyle[style].Random(), AnyMaterial(), EquipmentGrade, -1);
        var material = AnyMaterial();
        character.head = Armor("帽");
        character.body = Armor("胸甲");
        character.shoe = Armor("鞋");
        character.j1 = Jewel();
        character.j2 = Jewel();
        character.j3 = Jewel();
        // Each piece gets its own roll, so one outfit can mix forge levels. OfType also passes
        // over empty slots.
        foreach (var piece in character.allWearEquips.OfType<EquiomentData>()) piece.qiangHuaLevel = GetEquipQiangHua(step.title);

        // EquipmentGrade rolls anew at each read, so pieces of one set can differ by a grade.
        ArmorData Armor(string kind) => EquipmentFactory.GenerateArmor(kind, material, EquipmentGrade, -1);
        JewelryData? Jewel() => step.rarity >= Rarity.WuPin || Helper.GetChance(30)
            ? EquipmentFactory.GenerateJewelry(EquipmentFactory.jeType.Random(), material, EquipmentGrade, -1)
            : null;
        static EquipmentMaterial AnyMaterial() => (EquipmentMaterial)Random.Next(1, 3);
    }

    void Pack()
    {
        // The start value is rolled once, giving 1 to 9 pieces; the manuals below get a separate
        // roll.
        for (var i = Random.Next(1, 10); i > 0; i--)
            character.AddItem(EquipmentFactory.GenerateByType(EquipmentFactory.allMainType.Random(), EquipmentGrade));
        for (var i = Random.Next(1, 10); i > 0; i--) character.AddItem(GongFaGenerate.Instance.Generate(EquipmentGrade, 0));
        PackItems(character, step.rarity);
    }

    /// <summary>Things of about the person's own grade.</summary>
    public static void PackItems(Character character, Rarity own)
    {
        // Asks for 1 to 29 items but allows five tries for each, so kinds that have nothing of the
        // rolled grade can't keep the loop going forever.
        var wanted = Random.Next(1, 30);
        for (var tries = 5 * wanted; tries > 0 && wanted > 0; tries--)
        {
            var grade = (Rarity)NpcInventoryItemRarityRule.GetNpcItemRarity((int)own);
            var kind = ItemAssetMgr.Instance.GetNpcInventoryRandomSubType();
            // A miss uses up a try without lowering the number still wanted.
            if (ItemAssetMgr.Instance.GetNpcInventoryItemBySubTypeAndRarity(kind, grade) is not { } item) continue;
            character.AddItem(item.itemID, 1);
            wanted--;
        }
    }

    /// <summary>Raises 内修 until the arts fit into the aptitude.</summary>
    void MakeRoomForArts()
    {
        // Stops at the first level whose MaxZiZhi reaches the character's ziZhi, or at 100 even if
        // that is not enough.
        var skill = character.GetJiYi(JiYiData.NEIXIU);
        while (skill.level < 100 && CharacterCombatJiYiEffectApplier.MaxZiZhi(skill.level) < character.ziZhi) skill.level++;
    }
}
