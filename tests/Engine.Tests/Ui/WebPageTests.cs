/*
 * Checks which addresses WebPage.Open hands to the browser, with a list standing in for it: of
 * those tried only the https one gets through, and each refusal leaves one warning.
 */
namespace Engine.Tests.Ui;

public sealed class WebPageTests
{
    [Theory]
    [InlineData("https://example.org/more?id=7", true)]
    [InlineData("http://example.org/more", false)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("", false)]
    public void Only_safe_web_pages_are_opened(string address, bool opens)
    {
        using var log = new LogRecorder();
        var (browser, opened) = (WebPage.Browser, new List<string>());
        WebPage.Browser = page => opened.Add(page.AbsoluteUri);

        WebPage.Open(address);

        // Put back before the asserts, so that a failed one cannot leave the list in place.
        WebPage.Browser = browser;
        Assert.Equal(opens ? [address] : [], opened);
        Assert.Equal(opens ? 0 : 1, log.Warnings.Count());
    }
}
