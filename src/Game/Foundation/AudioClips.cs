namespace Canglan.Game.Foundation;

/// <summary>
/// The file AduioMgr.json: which sounds the game's moments have. Where there are several, one is drawn each time.
/// </summary>
public sealed class AudioClips
{
    /// Seconds between two pieces of the background.
    public float bgmInterval;

    /// How many short sounds can play at once.
    public int effectsSource;

    public string[] startClip = [], newGameBGM = [], mainBackGrounds = [], battleMusic = [], adventureBGM = [], leagacy = [];
    public string[] ambienceClip = [], cityClip = [], villageClip = [], cityDoorClip = [], villageDoorClip = [];
    public string[] clickEffect = [], juanZhou = [], craftClip = [], roundPass = [], nightOwl = [], dayRooster = [];
    public string[] footSteps = [];
    public string[] skill = [], skilltext = [];
    public string[] sorwdSound = [], knifeSound = [], hitSound = [], feibiaoSound = [], biamziSound = [];

    /// Sounds of single moments by name, such as "coin" or "victory".
    public Dictionary<string, string[]> moments = [];
}
