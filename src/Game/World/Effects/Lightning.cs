namespace App.Effects;

/// <summary>Bolts that strike somewhere else again and again: out of a cloud, or out of one point to all sides.</summary>
public sealed class Lightning : Component
{
    const int Joints = 9;

    public LineRenderer[] bolts = [];

    /// <summary>Metres around the object in which they begin and end; they end so much lower.</summary>
    public float beginRadius = 4, endRadius = 7, drop = 10;

    /// <summary>Seconds for which one is seen, and until the next.</summary>
    public FloatRange flash = new(0.06f, 0.14f), pause = new(0.05f, 0.4f);

    /// <summary>How far a bolt strays from its way, as a share of its length.</summary>
    public float jaggedness = 0.09f;

    float[] changes = [];

    protected override void OnCreated()
    {
        changes = new float[bolts.Length];
        foreach (var bolt in bolts)
            bolt.points = new Vector3[Joints];
    }

    protected override void OnEnabled()
    {
        for (var i = 0; i < bolts.Length; i++)
            (bolts[i].Enabled, changes[i]) = (false, Time.Now + pause.GetRandomValue());
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < bolts.Length; i++)
        {
            if (Time.Now < changes[i])
                continue;
            bolts[i].Enabled = !bolts[i].Enabled;
            changes[i] = Time.Now + (bolts[i].Enabled ? flash : pause).GetRandomValue();
            if (bolts[i].Enabled)
                Strike(bolts[i].points);
        }
    }

    void Strike(Vector3[] points)
    {
        var begin = Transform.Position + Maths.Flat(Chance.InsideSphere()) * beginRadius;
        var end = Transform.Position + Maths.Flat(Chance.OnSphere()) * endRadius - Vector3.UnitY * drop;
        var stray = Vector3.Distance(begin, end) * jaggedness;
        for (var i = 0; i < Joints; i++)
            points[i] = Vector3.Lerp(begin, end, i / (Joints - 1f)) + (i is 0 or Joints - 1 ? Vector3.Zero : Chance.InsideSphere() * stray);
    }
}
