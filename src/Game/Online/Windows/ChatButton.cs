namespace Canglan.Game.Online;

/// <summary>Opens the world chat. A seal says that somebody has spoken since.</summary>
public sealed class ChatButton : Panel
{
    readonly Seal chatSign = new("新", 24) { Right = -6, Top = -6 };

    public ChatButton()
    {
        chatSign.IsGhost = true;
        this.With(
            new IconButton("icons/status-talk", 46, "传音", () => NetChatWindow.I.Open()) { Shortcut = Key.L, Tooltip = "听听江湖上的人在说什么（L）" },
            chatSign);
    }

    protected override void Update() => chatSign.SetActive(NetChatWindow.I.chatSign);
}
