/*
 * Checks game rules against the running life and reports each result to the log, without stopping
 * at a breach. Some checks only read, such as the head counts and the talk table. Others act
 * first: they show a character sheet, reset the forge window, or hold a tournament in a world cut
 * down for the purpose and put back afterwards.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Whether the rules still hold in this life. A breach is a warning or an error; the rest of the rule is tested all the same.
partial class TestMgr
{
    [AdmBtn("逃跑后的去留"), Category("验证")]
    public void ValidateQieCuoRunAwayMoveRule()
    {
        if (CombatRunAwayHelper.ShouldMoveAfterRunAway(CombatType.QieCuo)) Warn("切磋逃跑仍触发移动，规则不符合预期。");
        else Info("切磋逃跑不移动，规则符合预期。");
        if (CombatRunAwayHelper.ShouldMoveAfterRunAway(CombatType.Character)) Info("非切磋逃跑触发移动，规则符合预期。");
        else Warn("非切磋逃跑未触发移动，规则不符合预期。");
    }

    [AdmBtn("活动人数")]
    public void ValidateActivityParticipantCount()
    {
        if (World.townActivities.Count == 0) Info("当前无城镇/村庄活动。");
        // Activities that are not open are skipped, so their head counts raise no warning.
        foreach (var fair in World.townActivities.Where(fair => fair.IsOpen))
            if (fair.isVillage) Check("村庄", fair, 30, 60);
            else Check("城镇", fair, 50, 100);
        if (World.sectActivities.Count == 0) Info("当前无门派活动。");
        foreach (var gathering in World.sectActivities.Where(gathering => gathering.IsOpen))
            Check("门派", gathering, 40, 80);
        Info("活动人数范围验证完成。");

        // Both bounds are inclusive: a town fair with 50 or 100 people passes, one with 49 or 101
        // is reported.
        static void Check(string kind, WorldActivityData activity, int least, int most)
        {
            var (count, where) = (activity.participantIds.Count, $"活动={activity.activityName} @ {activity.placeName}");
            if (count < least || count > most) Warn($"{kind}活动人数异常：{count}，期望 {least}-{most}，{where}");
            else Info($"{kind}活动人数正常：{count}（{least}-{most}）{where}");
        }
    }

    [AdmBtn("锻造引子复位")]
    public void ValidateCraftTypeSwitchResetsYinZi()
    {
        // Switched on first so that Init has something to hide; otherwise the check would pass
        // even if Init did nothing.
        EquipeCreate.I.ForceSetYinZiGoActiveForTest(true);
        EquipeCreate.I.Init();
        if (EquipeCreate.I.IsYinZiGoActive) Fail("切换类型后引子区域仍然显示，重置失败。");
        else Info("切换类型后引子区域已正确隐藏。");
    }

    /// <summary>The sheet stays open.</summary>
    [AdmBtn("人物世家标识")]
    public void ValidateCharacterFamilySign()
    {
        // Takes the first family with members and looks up its first member alone.
        if (World.martialFamilies.Find(family => family.memberCharacterIds.Count > 0) is not { } family)
            Warn("未找到可用的世家成员，无法测试。");
        else if (Find(family.memberCharacterIds[0]) is not { } member) Warn("未找到世家成员角色，无法测试。");
        else
        {
            var sheet = CharacterInfoViewUI.I;
            // The sign and its text are read from the sheet, so it must show this member first.
            sheet.Show(member.character);
            if (sheet.IsShijiaSignActive && sheet.GetShijiaText() == family.familyName) Info("角色世家标识显示正常。");
            else Fail($"世家标识显示异常：active={sheet.IsShijiaSignActive} text={sheet.GetShijiaText()} expect={family.familyName}");
        }
    }

    [AdmBtn("打劫对话")]
    public void ValidateRobTalkTiers()
    {
        var isComplete = true;
        // Two outcomes times three tiers make six lookups, each with both sides not male. A gap is
        // reported and the search goes on, so one run lists every missing entry.
        foreach (var type in new[] { "打劫_胜利", "打劫_败北" })
            foreach (var tier in new[] { "坏", "一般", "好" })
            {
                if (TalkTable.I.Find(type, tier, isMale: false, isToMale: false) != null) continue;
                Fail($"打劫对话缺失：type={type} relation={tier}");
                isComplete = false;
            }
        if (isComplete) Info("打劫对话三档检测通过。");
    }

    /// <summary>Holds a tournament in a world of one town, whose next cell is taken. The places of the real world come back.</summary>
    [AdmBtn("大会选址")]
    public void ValidateBigEventLocConflictGuard()
    {
        var world = World;
        // The two dictionaries are emptied in place later, so their entries are copied here. The
        // adventure list is swapped for another, so keeping the reference is enough.
        var (towns, places, byLoc) = (world.cityDatas.ToArray(), world.allAdventures, world.locByAdventure.ToArray());
        try
        {
            var city = towns[0].Value;
            // For a town at 10,5 the taken cell is 11,5.
            var taken = new Loc(city.loc.x + 1, city.loc.y);
            var other = new AdventureData { advType = InteractionData.TYPE_WULINDAHUI, currentPos = taken };
            // The blocker goes into the list and into the index by place, so the two agree that
            // the cell is taken.
            world.allAdventures = [other];
            Refill(world.cityDatas, [new(city.cityId, city)]);
            Refill(world.locByAdventure, [new(taken, other)]);
            world.CalculateBigEvents_14();
            // The blocker itself counts as 1, so 2 or more means that something else was put on
            // its cell.
            var there = world.allAdventures.Count(place => place.currentPos == taken);
            if (there > 1) Fail($"武林大会重复坐标未被防护，重复数量={there}，loc={taken.x}:{taken.y}");
            else Info("武林大会重复坐标防护通过。");
        }
        finally
        {
            // Runs even when the tournament throws, so the player's world does not stay reduced to
            // one town.
            world.allAdventures = places;
            Refill(world.cityDatas, towns);
            Refill(world.locByAdventure, byLoc);
        }

        // Fills the existing dictionary instead of replacing it, so other holders of it see the
        // change. Entries go back in their old order.
        static void Refill<TKey, T>(OrderedDictionary<TKey, T> all, KeyValuePair<TKey, T>[] entries) where TKey : notnull
        {
            all.Clear();
            foreach (var (key, entry) in entries) all.Add(key, entry);
        }
    }
}
