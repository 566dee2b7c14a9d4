namespace App.Traffic;

/// <summary>
/// Feels what is in front of a car. It sits on a trigger below the box that is stretched: the faster the car drives, the
/// further it reaches.
/// </summary>
public sealed class AICarBoxSensor : Component
{
    /// <summary>The next one above, unless it is given.</summary>
    public Body? carRigidbody;
    public float maxZScaleMultiplier = 2.5f;
    public float maxXScaleMultiplier = 1.5f;

    /// <summary>Metres a second at which it reaches furthest.</summary>
    public float maxCarSpeed = 18;

    const float StandingSpeed = 0.5f, StandingReach = 0.05f;

    /// <summary>Metres by which it changes at least: each change costs a new shape.</summary>
    const float SmallStretch = 0.1f;

    internal static readonly int SensedLayers = Layers.Mask(Layers.Impact, Layers.Player, Layers.Enemy, Layers.Climbable);

    readonly TriggerMonitor trigger = new();
    readonly HashSet<Transform> usedTransforms = new(7);
    readonly BoxAnalysisResult result = new();
    Transform box = null!;
    Vector3 originalScale, maxScale;
    bool isAnalysisWanted, isAnalysing, hasHit;

    public event Action<BoxAnalysisResult>? OnAnalysisDone;

    /// <summary>Something was in the way during the last physics step.</summary>
    public bool Hit() => hasHit;

    /// <summary>Asks for a list of what is in the box, which comes with the next but one physics step.</summary>
    public void AnalyzeContent()
    {
        isAnalysisWanted = true;
        usedTransforms.Clear();
    }

    protected override void OnCreated()
    {
        box = Transform.Parent!;
        carRigidbody = carRigidbody.OrNull() ?? box.FindAbove<Body>();
        originalScale = box.LocalScale;
        maxScale = originalScale * new Vector3(maxXScaleMultiplier, 1, maxZScaleMultiplier);
    }

    protected override void OnPhysicsStep()
    {
        trigger.FixedUpdate();
        hasHit = trigger.IsTriggered();
        if (carRigidbody.Exists())
            Stretch(carRigidbody.Velocity.Length());
        if (!isAnalysisWanted)
            return;
        if (isAnalysing)
        {
            isAnalysisWanted = isAnalysing = false;
            OnAnalysisDone?.Invoke(result);
        }
        else
        {
            isAnalysing = true;
            result.Clear();
        }
    }

    protected override void OnTriggerStay(Contact contact)
    {
        var other = contact.Other;
        if ((SensedLayers & 1 << other.Object.Layer) == 0 || other.isTrigger
            || carRigidbody.Exists() && other.Object.IsBelow(carRigidbody.Object))
            return;
        trigger.MarkTrigger(other);
        if (isAnalysing)
            Classify(other);
    }

    void Stretch(float speed)
    {
        var scale = Maths.Lerp(originalScale, maxScale, speed < StandingSpeed ? StandingReach : speed / maxCarSpeed);
        if (Vector3.DistanceSquared(scale, box.LocalScale) > SmallStretch * SmallStretch)
            box.LocalScale = scale;
    }

    /// <summary>People and what was counted already mean nothing.</summary>
    void Classify(Collider other)
    {
        var found = WhoIs.Resolve(other, WhoIs.Masks.AICarBoxSensor);
        if (found.IsEmpty)
            result.MarkUnknown();
        else if (found.Compare(WhoIs.Masks.AllVehicles) && usedTransforms.Add(found.Transform!))
            result.AddVehicle(found.GameObject!);
    }
}
