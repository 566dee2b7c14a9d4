using System.ComponentModel;
using System.Diagnostics;

namespace Engine.Ui;

/// <summary>Shows pages of the web in the player's own browser.</summary>
public static class WebPage
{
    /// <summary>Tests replace it, so that nothing pops up.</summary>
    public static Action<Uri> Browser { get; set; } = static page =>
        Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    /// <summary>Only addresses that nobody on the way can exchange; the shell would start a file or a program as readily.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warning($"'{address}' is no address of a safe web page and stays closed.");
            return;
        }
        Show(page);
    }

    /// <summary>A page that comes with the game.</summary>
    /// <param name="name">Without a folder: nothing else on this computer is opened.</param>
    /// <returns>False where no browser shows it.</returns>
    public static bool OpenOwn(string name)
    {
        var file = Path.Combine(AppContext.BaseDirectory, Path.GetFileName(name));
        if (Path.GetExtension(file) == ".html" && File.Exists(file))
            return Show(new(file));
        Log.Warning($"There is no page '{name}' beside the game.");
        return false;
    }

    static bool Show(Uri page)
    {
        try
        {
            Browser(page);
            return true;
        }
        catch (Win32Exception problem)
        {
            Log.Warning($"No browser opens '{page}': {problem.Message}");
            return false;
        }
    }
}
