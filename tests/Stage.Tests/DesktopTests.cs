/*
 * Checks which addresses the host passes on to the desktop. A recording desktop takes the place of
 * the real one, so nothing is opened, and its Opened property shows what arrived.
 */
using Canglan.Stage.Windowing;

namespace Canglan.Stage.Tests;

public class DesktopTests : StageTest
{
    /// <summary>
    /// A null page means refusal. In the second case the Uri lowers the scheme and escapes the
    /// space as %20 and the quote as %22.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a?b=c", "https://example.org/a?b=c")]
    [InlineData("HTTP://example.org/a b\";ls", "http://example.org/a%20b%22;ls")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("--help", null)]
    [InlineData("/usr/bin/true", null)]
    [InlineData("", null)]
    public void OnlyWebPagesAreOpened(string address, string? page)
    {
        var desktop = new Desktop();
        Host.Desktop = desktop;

        Assert.Equal(page != null, Host.OpenAddress(address));
        Assert.Equal(page, desktop.Opened);
    }

    sealed class Desktop : IDesktop
    {
        public string? Opened { get; private set; }

        public string Clipboard { get; set; } = "";

        public bool IsHidden => false;

        /// <summary>
        /// Opened stays null unless this is called, so a refused address is shown never to have
        /// come this far.
        /// </summary>
        public void Open(Uri page) => Opened = page.AbsoluteUri;

        public void Remind(string words) { }

        public void FreeMemory(bool atOnce) { }
    }
}
