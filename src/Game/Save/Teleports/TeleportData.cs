namespace App.Save;

public sealed class TeleportData : ITeleportData
{
    public SpawnPointData from = new();
    public SpawnPointData to = new();
    public byte teleportID;

    public TeleportData() { }

    public TeleportData(ITeleportData other, bool isPingPongPortal)
    {
        from = other.From;
        to = other.To;
        teleportID = other.TeleportID;
        IsPingPongPortal = isPingPongPortal;
    }

    public SpawnPointData From => from;
    public SpawnPointData To => to;
    public byte TeleportID => teleportID;
    public bool IsPingPongPortal { get; set; }

    public void SetFrom(SpawnPointData from) => this.from = from;

    public void SetTo(SpawnPointData to) => this.to = to;

    /// <summary>The way back gets a goal of its own, so that changing it leaves the way there alone.</summary>
    public void Switch() => (from, to) = (to, new SpawnPointData(from));
}
