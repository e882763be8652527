namespace Canglan.Game.Characters;

/// <summary>
/// A person of the world: the player and everybody else. This file holds what is saved. What a person can do stands in five
/// components, one for each concern, and is called on the person.
/// </summary>
[Kinds(typeof(Character), typeof(PlayerCharacter), typeof(FunctionalCharacter), typeof(FamilyCharacter),
    typeof(BangPaiCharacter), typeof(AdventureEnemy), typeof(EnemyCharacter))]
[MessagePackObject(true)]
public partial class Character
{
    public const string CHRARCTER_ID = "playerCharacter";

    /// True is a man.
    public bool gender;
    public string cNamhe = "", characterId = "", iconID = "";

    /// Ids of friends and kin, and of those borne a grudge.
    public List<string> allRelations = [], badRealtion = [];
    public string menPaiID = "";

    /// The favour owed to the player.
    public int renQingToPlayer;
    public RelationDataInfo relationToPlayer;
    public RelationTagType relationTagType;

    /// What they remember of the player, oldest first.
    public List<NpcMemoryRecord> npcMemories = [];
    public bool hasKnownPlayer;

    /// What they offer the player for a favour, for how many more months, and its price in favour.
    public MissionReward? currentRenqingReward;
    public int renqingRewardTimeleft, renQingRewardPrice;

    /// The aptitude that learned arts may take up, and what they do take up.
    public int maxZiZhi, ziZhi;

    /// Liking, and what the player's crimes take from it. Read them through <see cref="RelationWithPlayer"/>.
    public float relationWithPlayer, relationWithPlayer_Fix;

    /// From -100, evil, to 100, just; the two below follow from it.
    public float alignmentValue;
    public AlignmentType alignmentType = AlignmentType.Neutral;
    public List<DealStyle> dealStyles = [];

    /// How badly each part is hurt, 0 to 1.
    public OrderedDictionary<BodyPart, float> shangBingRate = [];
    public CharacterStatu statu = new();
    public int money;

    /// Below 1, they leave the world.
    public int health;
    public float singleFeetCost = 1;

    /// Items by id. A spent stack stays with an amount of 0.
    public OrderedDictionary<string, int> itemByCount = [];
    public List<MiJiItem> allMiji = [];
    public QingJiaoGongFaCache qingJiaoGongFaCache = new();
    public QingJiaoJiYiCache qingJiaoJiYiCache = new();
    public List<BookItem> allBooks = [];

    /// Carried, not worn.
    public List<EquiomentData> equiomentData = [];
    public WeaponData? wp;
    public ArmorData? head, body, shoe;
    public JewelryData? j1, j2, j3;
    public HorseData? ride;
    public OrderedDictionary<string, JiYiData> jiYiDic = [];
    public List<GongFaData> learnedGongFaDatas = [];

    /// Ids of the experiences that made them.
    public List<string> exps = [];
    public CharacterType type;

    /// Training points.
    public int liLian;

    /// The shown title, and the one of the ladder while a family's title stands in its place.
    public string title = "", originTitle = "";
    public WuXingEffect currentEffect;
    public string currentEffectID = "";

    /// <summary>How the main and the second element get on.</summary>
    public enum WuXingEffect
    {
        None,
        Zeng,
        Jian,
        HunDun,
    }
}
