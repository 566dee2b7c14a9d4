namespace App.GUI.Buttons;

/// <summary>Draws attention to a button, with a tip beside it, the first three times or until somebody has pressed it.</summary>
public sealed class Saving_tip : Component
{
    const int Known = 3;
    const float SecondsShown = 8;

    /// <summary>The key under which the game remembers how often it was shown.</summary>
    public string Nazev = "";

    /// <summary>What makes the button move.</summary>
    public Component? trida;

    public Button butt = null!;

    /// <summary>The tip.</summary>
    public SceneObject? obj;

    protected override void OnCreated()
    {
        butt = Find<Button>()!;
        var timesShown = Preferences.GetInt(Nazev);
        if (timesShown >= Known)
        {
            HideTip();
            StopMoving();
            return;
        }
        Paint(Palette.Yellow);
        Preferences.SetInt(Nazev, timesShown + 1);
        Invoke(HideTip, SecondsShown);
        butt.AddClickListener(OnClick);
    }

    void OnClick()
    {
        StopMoving();
        Transform.LocalScale = Vector3.One;
        Preferences.SetInt(Nazev, Known);
        HideTip();
        Paint(Palette.Green);
    }

    void HideTip() => obj.SetActiveSafe(false);

    void StopMoving() => trida.OrNull()?.Enabled = false;

    void Paint(Color color)
    {
        butt.colors = butt.colors with { Normal = color };
        Find<Image>().OrNull()?.color = color;
    }
}
