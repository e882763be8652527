/*
 * Joins a person to the five components that do the work, and passes calls on to them so that
 * other code needs only the person. The components keep a reference back and read and write the
 * person's own fields. Control also returns: Combat.Refresh calls OnRefreshEnd and asks for skill
 * levels through the person. The virtual methods are where a kind of person differs;
 * AdventureEnemy, for one, makes Refresh do nothing because its numbers are given.
 */
namespace Canglan.Game.Characters;

partial class Character
{
    /// <summary>
    /// Each component is made when first asked for and then kept. IgnoreMember leaves it out of
    /// saves, so whatever must outlast a save belongs in a field of Character, not in a component.
    /// </summary>
    [IgnoreMember] public CharacterRelation Relation => field ??= new(this);
    [IgnoreMember] public CharacterInventory Inventory => field ??= new(this);
    [IgnoreMember] public CharacterSkill Skill => field ??= new(this);
    [IgnoreMember] public CharacterCombat Combat => field ??= new(this);
    [IgnoreMember] public CharacterRound Round => field ??= new(this);

    [IgnoreMember] public bool IsKnownToPlayer => Relation.IsKnownToPlayer;
    public void MarkKnownToPlayer() => Relation.MarkKnownToPlayer();
    public void AddNpcMemory(NpcMemorySourceType source, int interactionId) => Relation.AddNpcMemory(source, interactionId);
    public void RefresTitle() => Relation.RefresTitle();
    public void OnRelationChange(float amount) => Relation.OnRelationChange(amount);
    public void RefreshPersonality() => Relation.RefreshPersonality();
    public List<CharacterBehavior> GetRelationCharacter() => Relation.GetRelationCharacter();
    public bool HasCircleAtt() => Relation.HasCircleAtt();

    /// <summary>The martial score, which the titles are read off.</summary>
    public virtual int WuXue() => Skill.WuXue();
    public void OnGianJiYiExp(string id, float amount) => Skill.OnGianJiYiExp(id, amount);
    public int GetJiYiLevel(string id) => Skill.GetJiYiLevel(id);
    public JiYiData GetJiYi(string id) => Skill.GetJiYi(id);
    public void EnhanceExperience() => Skill.EnhanceExperience();
    public void LearnGongFa(GongFaData gongFa) => Skill.LearnGongFa(gongFa);
    public void ReadBook(MiJiItem manual) => Skill.ReadBook(manual);
    public List<QingGongData> AllQingGong() => Skill.AllQingGong();

    /// <summary>Of all that is carried at this moment.</summary>
    [IgnoreMember] public float weight => Inventory.CalculateWeight();
    [IgnoreMember] public bool ToMuchWeight => Inventory.ToMuchWeight;
    /// <summary>
    /// Plain items are counted by id, while gear, books and manuals are handed over as objects of
    /// their own.
    /// </summary>
    public void AddItem(string itemID, int amount) => Inventory.AddItem(itemID, amount);
    public void AddItem(EquiomentData equipment) => Inventory.AddItem(equipment);
    public void AddItem(BookItem book) => Inventory.AddItem(book);
    public void AddItem(MiJiItem manual) => Inventory.AddItem(manual);
    public void MinusItem(string itemID, int amount) => Inventory.MinusItem(itemID, amount);
    public int GetItemCount(string id) => Inventory.GetItemCount(id);
    public void OnSellItem(int price) => Inventory.OnSellItem(price);
    public float GetWeightLimit() => Inventory.GetWeightLimit();
    /// <summary>
    /// This one and the three below may answer null, so check before using the result.
    /// </summary>
    public ItemByAmount? GetItemFormCharacter() => Inventory.GetItemFormCharacter();
    public EquiomentData? GetEquipmentFormCharacter() => Inventory.GetEquipmentFormCharacter();
    public MiJiItem? GetMijiFormCharacter() => Inventory.GetMijiFormCharacter();
    public BookItem? GetBookFromCharacter() => Inventory.GetBookFromCharacter();
    public bool IsCharacterEmpty() => Inventory.IsCharacterEmpty();

    /// <summary>
    /// Sets health to 100 whatever it was before. To renew the numbers of somebody already in play,
    /// call Refresh instead.
    /// </summary>
    public void Init() => Combat.Init();

    /// <summary>Works all numbers out anew. Call it whenever gear, arts, sect or skills have changed.</summary>
    public virtual void Refresh() => Combat.Refresh();

    /// <summary>Called near the end of each refresh, before health is set.</summary>
    public virtual void OnRefreshEnd() { }
    /// <summary>
    /// Changes only shangBingRate and doesn't refresh, so the numbers stay as they are until the
    /// next Refresh.
    /// </summary>
    public void AddShangBing(BodyPart part, float rate) => Combat.AddShangBing(part, rate);
    /// <summary>
    /// Ends at Statu by way of Combat, and so acts on what GetStatu answers: for an AdventureEnemy
    /// that is enemyData, not the statu field.
    /// </summary>
    public void OnHpChange() => Combat.OnHpChange();

    public virtual void OnRoundPass() => Round.OnRoundPass();
}
