/*
 * Lists the save folders and starts the game from the one that is clicked. WindowOpen and a
 * finished cloud fetch both go through Show, which reads the folders and fills the list; BuildRow
 * turns each Slot into a row. A click on a row loads its newest save and then calls onStart, while
 * the delete button goes through DeletePanel first. The list changes only through root.Items,
 * which Update also reads to decide whether the empty message is shown.
 */
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>The old lives, one row each: a click goes on with its newest save.</summary>
public sealed class SaveList : WindowUI
{
    const float RowHeight = 104;

    readonly Action onStart;
    readonly ScrollList<Slot> root;
    readonly Text none = new("还没有留下行迹。", TextStyle.Lead);
    readonly DeletePanel enter = new();
    readonly PushButton cloud;

    public SaveList(Action onStart)
    {
        this.onStart = onStart;
        root = new(RowHeight, BuildRow) { Grow = 1 };
        exitButton = new CloseButton { Right = 60 };
        cloud = new("云端", GetCloudSaves) { IgnoresLayout = true, Right = 150, Top = 40, Tooltip = "把存在服务器上的行迹取到这台机器" };
        Add(new Veil());
        var sheet = new ScrollSheet("旧日行迹") { none, root, cloud, exitButton };
        (sheet.Right, sheet.Width, sheet.Height) = (110, 930, 840);
        Add(sheet);
        Add(enter);
    }

    /// <summary>
    /// Both are worked out again at each update, so deleting the last row brings up the message
    /// without a call from Delete.
    /// </summary>
    protected override void Update()
    {
        none.SetActive(root.Items.Count == 0);
        cloud.SetActive(NetWorkPlyaerMgr.I.Cloud != null);
    }

    protected override void WindowOpen()
    {
        root.Items = [];
        Show();
        base.WindowOpen();
    }

    /// <summary>
    /// The folders are read again only after the fetch has ended, so that whatever it has written
    /// turns up in the list.
    /// </summary>
    async Task GetCloudSaves()
    {
        await NetWorkPlyaerMgr.I.GetCloudSaves();
        Show();
    }

    /// <summary>Reads the folders anew. The life that was played last stands on top.</summary>
    void Show()
    {
        var slots = SaveSlots.GetAllFileNames().Select(folder => new Slot(folder, SaveSlots.Newest(folder)));
        // Folders without a save drop out here. BuildRow, Load and Slot.Name rely on that when
        // they treat Newest as present.
        root.Items = [.. slots.Where(slot => slot.Newest != null).OrderByDescending(slot => Host.Current.Records.WrittenAt(slot.Newest!))];
    }

    Control BuildRow(Slot slot)
    {
        var name = new Text(slot.Name, TextStyle.Lead with { Size = 31 })
        {
            // The name comes from a file name, so anything in it that looks like markup is shown
            // as it is.
            Markup = false, Grow = 1,
        };
        return new ListRow(() => Load(slot)) { name, new PushButton("删去", () => enter.Ask(() => Delete(slot))) };
    }

    /// <summary>
    /// The file is loaded before onStart, since the game that starts next looks at what DataManager
    /// holds.
    /// </summary>
    void Load(Slot slot)
    {
        DataManager.LoadGameFile(slot.Newest!);
        onStart();
    }

    /// <summary>
    /// The row goes only if the folder was really deleted; otherwise it stays and a warning names
    /// it. Slots are records, so they are compared by folder and newest save.
    /// </summary>
    void Delete(Slot slot)
    {
        if (SaveSlots.Delete(slot.Folder)) root.Items = [.. root.Items.Where(other => other != slot)];
        else NetWorkPlyaerMgr.I.ShowWarning($"“{slot.Name}”没有删去：有文件动不了，也许正被别的程序占用。");
    }

    sealed record Slot(string Folder, string? Newest)
    {
        public string Name => Path.GetFileNameWithoutExtension(Newest!);
    }

    /// <summary>Asks once more, since a life that is gone stays gone.</summary>
    sealed class DeletePanel : WindowUI
    {
        Action? delete;

        public DeletePanel()
        {
            exitButton = new PushButton("留着") { Shortcut = Key.Escape };
            var sheet = new DialogSheet(new Text("这一生的存档会全部删去，不可找回。", TextStyle.Lead), new PushButton("删去", OnEnter), exitButton)
            {
                Title = "删去这段行迹？",
            };
            Add(new Veil());
            Add(sheet);
        }

        /// <summary>
        /// The action is stored before the panel opens and replaces that of an earlier question, so
        /// OnEnter runs the one asked about last.
        /// </summary>
        public void Ask(Action action)
        {
            delete = action;
            Open();
        }

        void OnEnter()
        {
            // A second press while the panel is closing is ignored, so one question deletes no
            // more than once.
            if (IsClosing) return;
            Close();
            delete?.Invoke();
        }
    }
}
