namespace App.Minigames.CasinoMiniGames;

/// <summary>Comes down onto the pile on which it has its place.</summary>
public sealed class FallingChip : Component
{
    /// <summary>Metres from which it falls, and how long that takes.</summary>
    const float Height = 0.8f, Seconds = 0.16f;

    Vector3 place;
    float start;

    /// <summary>Its first frame comes at once, or it would be seen on the pile before it falls.</summary>
    public static void Drop(SceneObject chip) => chip.Add<FallingChip>().OnFrame();

    protected override void OnCreated() => (place, start) = (Transform.Position, Time.Now);

    protected override void OnFrame()
    {
        var part = Math.Min(1, (Time.Now - start) / Seconds);
        Transform.Position = place + Vector3.UnitY * (Height * (1 - part * part));
        Enabled = part < 1;
    }
}
