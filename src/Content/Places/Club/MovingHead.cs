namespace Content.Places.Club;

/// <summary>A lamp under the roof whose beam wanders over the dance floor, in wide curves when the music is wild.</summary>
sealed class MovingHead : BeatFollower
{
    /// <summary>Tells the lamps apart; neighbours mirror each other.</summary>
    public int number;

    /// <summary>The pool of light on the ground.</summary>
    public MeshRenderer pool = null!;

    /// <summary>What falls on people there; lamps are dear, so not every beam has one.</summary>
    public Light? lamp;

    /// <summary>Beats for one round.</summary>
    const float Round = 16;

    readonly MaterialOverrides poolLight = new();
    LineRenderer beam = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        beam = Find<LineRenderer>()!;
        beam.points = new Vector3[2];
        pool.Overrides = poolLight;
    }

    protected override void OnFrame()
    {
        var color = ClubColors.Light(number / 2 + (int)Beat.Count / 8);
        var strength = (0.45f + 0.55f * Beat.Mood) * (0.75f + 0.25f * Beat.Pulse);
        var goal = Goal();
        Transform.LookAt(goal);
        (beam.points[0], beam.points[1]) = (Transform.Position + Transform.Forward * 0.25f, goal);
        (beam.startColor, beam.endColor) = (color with { A = strength * 0.5f }, color with { A = strength * 0.07f });
        pool.Transform.SetPose(goal, Quaternion.Identity);
        poolLight.color = color with { A = strength };
        if (lamp.Exists())
            (lamp.color, lamp.Transform.Position) = (color, goal + Vector3.UnitY * 2.4f);
    }

    Vector3 Goal()
    {
        var side = number % 2 == 0 ? 1 : -1;
        var angle = (Beat.Count / Round + number / 2 * 0.25f) * MathF.Tau;
        var width = 0.35f + 0.65f * Beat.Mood;
        return ClubPlan.FloorMiddle + new Vector3(
            side * (2.6f + MathF.Sin(angle) * 3 * width), 0.03f, MathF.Sin(angle * 2 + number) * 4 * width);
    }
}
