namespace Engine.Animation;

/// <summary>Everything that one animator has running for one controller.</summary>
internal sealed class AnimatorPlayback
{
    static readonly PoseSum layerPose = new(), pose = new();

    readonly NoticeQueue notices;
    readonly Momentum momentum = new();

    /// <summary>In the order in which they are laid over each other.</summary>
    readonly LayerPlayer[] upwards;

    public AnimatorPlayback(Animator animator, ControllerPlan plan)
    {
        Animator = animator;
        Plan = plan;
        Parameters = new(plan);
        notices = new(animator);
        Layers = [.. plan.Layers.Select((layer, number) => new LayerPlayer(layer, number, Parameters, notices))];
        upwards = [.. Layers.OrderBy(layer => layer != Layers[0] && layer.Home is null)];
        Goals = new(animator.GetBone);
    }

    public Animator Animator { get; }
    public ControllerPlan Plan { get; }
    public AnimatorParameters Parameters { get; }
    public LayerPlayer[] Layers { get; }
    public BodyGoals Goals { get; }

    /// <summary>States, events, scripts and curves; answers how the person was carried.</summary>
    public RootStep Advance(float seconds)
    {
        var step = Layers[0].Advance(seconds);
        for (var i = 1; i < Layers.Length; i++)
            if (WeightOf(Layers[i]) > 0 || Layers[i].Home is null)
                Layers[i].Advance(seconds);
            else
                Layers[i].Rest();
        WriteCurves();
        notices.Tell();
        foreach (var layer in Layers)
            layer.UpdateScripts();
        return step;
    }

    /// <summary>For the eye, distant bodies are posed now and then and hidden ones never.</summary>
    public bool IsPoseDue()
    {
        var rate = PoseRate.Of(Animator.Object);
        // Not all of them in the same frame.
        return rate > 0 && (Time.FrameCount + Animator.Serial) % rate == 0;
    }

    public void Pose(PartBinding body)
    {
        if (body.Parts.IsEmpty)
            return;
        pose.Rest(body.Size);
        foreach (var layer in upwards)
            if (WeightOf(layer) is > 0 and var weight)
            {
                layerPose.Clear(body.Size);
                layer.AddPose(layerPose, body.Parts);
                pose.Lay(layerPose, body.Parts, weight, layer.Mask, layer.IsAdditive);
            }
        if (Animator.hasMomentum)
            momentum.Carry(pose, body.Parts);
        body.Write(pose);
    }

    float WeightOf(LayerPlayer layer) => layer.Weight * (layer.Home is { } home ? Layers[0].ShareOf(home) : 1);

    void WriteCurves()
    {
        if (Plan.CurveParameters.Length == 0)
            return;
        foreach (var parameter in Plan.CurveParameters)
            Parameters.Values[parameter] = 0;
        foreach (var layer in Layers)
            layer.AddCurves();
    }
}
