namespace Engine.Animation;

/// <summary>
/// Plays a controller on the body below its object. Rules use it as a state machine, so states, events and parameters run
/// the same whether anybody sees the body or not. It works from the moment it exists, also on an object that never was active.
/// </summary>
public sealed class Animator : AnimatedComponent
{
    /// <summary>Another one starts from its first states, with all parameters at 0.</summary>
    [Authored]
    public AnimatorController? controller { get; set { field = value; playback = null; Rebind(); } }

    /// <summary>The object that holds the bones, where there are several skeletons. States go on when it is replaced.</summary>
    [Authored]
    public SceneObject? skeleton { get; set { field = value; Rebind(); } }

    /// <summary>
    /// Movements carry the object on. Where a component has an <see cref="Component.OnAnimatorMove"/>, that decides.
    /// </summary>
    public bool rootMotion = true;

    public float speed = 1;

    /// <summary>
    /// Poses the body also while no camera sees it. One whose bones carry a collider or somebody who listens for touches is posed
    /// in any case.
    /// </summary>
    public bool alwaysPosed;

    /// <summary>Limbs gather speed instead of jumping where one movement cuts into another.</summary>
    public bool hasMomentum;

    AnimatorPlayback? playback;
    PartBinding? binding;
    bool bound;
    bool isFelt;
    int knownParts = -1;
    bool isPoseLate;

    /// <summary>The way of this frame in the world; zero while <see cref="rootMotion"/> is off.</summary>
    public Vector3 DeltaPosition { get; private set; }

    /// <summary>The turn of this frame about the world's up axis.</summary>
    public Quaternion DeltaRotation { get; private set; } = Quaternion.Identity;

    /// <summary>Held in the middle of a movement, as by ice.</summary>
    public bool IsFrozen => speed == 0;

    public int LayerCount => Playback.Layers.Length;

    AnimatorPlayback Playback => playback ??= new(this, (controller ?? AnimatorController.Empty).Plan);

    PartBinding Binding
    {
        get
        {
            if (bound)
                return binding!;
            bound = true;
            return binding = new(skeleton.OrNull() ?? Object, Playback.Plan.Clips, binding);
        }
    }

    /// <summary>The bones were set in this frame. A body that is far away or hidden keeps its last pose meanwhile.</summary>
    public bool IsFreshlyPosed => !isPoseLate;

    /// <summary>The number of a parameter, state or tag name, for code that asks often.</summary>
    public static int Hash(string name) => NameHash.Of(name);

    public float GetFloat(NameHash parameter) => Playback.Parameters[parameter.Value];

    public void SetFloat(NameHash parameter, float value) => Playback.Parameters[parameter.Value] = value;

    /// <summary>Moves the value towards the goal: two thirds of the way in the damping time.</summary>
    public void SetFloat(NameHash parameter, float goal, float dampSeconds, float delta)
    {
        var value = Maths.Lerp(GetFloat(parameter), goal, dampSeconds <= 0 ? 1 : 1 - MathF.Exp(-delta / dampSeconds));
        SetFloat(parameter, MathF.Abs(goal - value) < 1e-4f ? goal : value);
    }

    /// <summary>Cuts off what follows the point.</summary>
    public int GetInt(NameHash parameter) => (int)GetFloat(parameter);

    public void SetInt(NameHash parameter, int value) => SetFloat(parameter, value);

    public bool GetBool(NameHash parameter) => GetFloat(parameter) != 0;

    public void SetBool(NameHash parameter, bool value) => SetFloat(parameter, value ? 1 : 0);

    /// <summary>Stays set until a transition takes it.</summary>
    public void SetTrigger(NameHash parameter) => SetFloat(parameter, 1);

    public void ResetTrigger(NameHash parameter) => SetFloat(parameter, 0);

    /// <summary>The state that plays; during a cross-fade the one that fades out.</summary>
    public PlayingState GetState(int layer = 0) => Playback.Layers[layer].Current;

    /// <summary>The state that fades in; outside of cross-fades there is none.</summary>
    public PlayingState GetNextState(int layer = 0) => Playback.Layers[layer].Next;

    public bool IsInTransition(int layer = 0) => Playback.Layers[layer].IsFading;

    /// <summary>What plays now, or most of it in a blend.</summary>
    public AnimationClip? GetClip(int layer = 0) => Playback.Layers[layer].Clip;

    public float GetLayerWeight(int layer) => Playback.Layers[layer].Weight;

    public void SetLayerWeight(int layer, float weight) => Playback.Layers[layer].Weight = layer == 0 ? 1 : weight;

    /// <summary>Switches at once to a state, named by its full path, its path within the layer or its bare name.</summary>
    public void Play(NameHash state, int layer = 0, float time = 0) => Begin(state, layer, time, 0);

    /// <summary>Fades into a state over a share of the current state's length.</summary>
    public void CrossFade(NameHash state, float share, int layer = 0, float time = 0) =>
        Begin(state, layer, time, share * GetState(layer).Length);

    public void CrossFadeSeconds(NameHash state, float seconds, int layer = 0, float time = 0) =>
        Begin(state, layer, time, seconds);

    /// <summary>The state scripts of this animator, layer by layer in the order of the tables.</summary>
    public IEnumerable<T> FindScripts<T>() => Playback.Layers.SelectMany(layer => layer.Scripts).OfType<T>();

    /// <summary>Null when the body has no such bone.</summary>
    public Transform? GetBone(HumanBone bone) => Binding.Bone(bone).OrNull();

    /// <summary>Works out all movements now, best in the background, instead of each when it is first seen.</summary>
    public void Prepare()
    {
        foreach (var clip in Playback.Plan.Clips)
            _ = clip.Frames;
        _ = Binding;
    }

    /// <summary>Finds out who hears the events of its clips, so that the first of each is as quick as any other.</summary>
    public void MeetListeners()
    {
        foreach (var clip in Playback.Plan.Clips)
            foreach (var heard in clip.Events)
                Object.Expect(heard.Method, heard.Argument);
    }

    /// <summary>Looks for the parts of the body again, after some were added or exchanged.</summary>
    public void Rebind() => bound = false;

    /// <summary>Leads a hand or foot to a point in this frame. Call it from <see cref="Component.OnAnimatorGoals"/>.</summary>
    public void SetGoal(BodyGoal limb, Vector3 position, float weight = 1) => Playback.Goals.Reach(limb, position, weight);

    /// <summary>Turns a hand or foot in this frame. Call it from <see cref="Component.OnAnimatorGoals"/>.</summary>
    public void SetGoalRotation(BodyGoal limb, Quaternion rotation, float weight = 1) =>
        Playback.Goals.Turn(limb, rotation, weight);

    /// <summary>Turns the head towards a point in this frame. Call it from <see cref="Component.OnAnimatorGoals"/>.</summary>
    public void SetLookGoal(Vector3 at, float weight = 1) => Playback.Goals.Look(at, weight);

    /// <summary>Whoever takes over now, a fall for instance, begins in the right pose.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (isPoseLate && Object.ActiveInHierarchy)
            PoseNow();
    }

    /// <summary>Shows in this call what <see cref="Play"/> has begun.</summary>
    internal void PoseNow() => Playback.Pose(Binding);

    internal override void Animate()
    {
        var step = Playback.Advance(Time.Delta * speed);
        if (!IsActiveAndEnabled)
            return;
        Move(rootMotion ? step : default);
        if (IsActiveAndEnabled)
            Pose();
    }

    void Begin(NameHash state, int layer, float time, float fade)
    {
        if (layer >= 0 && layer < LayerCount && Playback.Layers[layer].Find(state) is { } found)
            Playback.Layers[layer].Begin(found, time, fade);
        else
            Log.Warning($"The animator on '{Object.Name}' has no state with the hash {state.Value} on layer {layer}; it plays on.");
    }

    bool IsFelt()
    {
        if (knownParts != Object.PartsVersion)
            (knownParts, isFelt) = (Object.PartsVersion, Binding.IsFelt());
        return isFelt;
    }

    void Move(RootStep step)
    {
        DeltaPosition = Transform.TransformVector(step.Move);
        DeltaRotation = Maths.Euler(0, step.Turn);
        if (!Object.Tell(Callbacks.AnimatorMove, this, static (self, _) => self.CallAnimatorMove()) && step != default)
            Transform.SetPose(Transform.Position + DeltaPosition, DeltaRotation * Transform.Rotation);
    }

    void Pose()
    {
        var isDue = alwaysPosed || Playback.IsPoseDue() || IsFelt();
        isPoseLate = !isDue;
        if (isDue)
            Playback.Pose(Binding);
        Playback.Goals.Clear();
        var hasGoals = Object.Tell(Callbacks.AnimatorGoals, LayerCount, static (self, layers) =>
        {
            for (var layer = 0; layer < layers; layer++)
                self.CallAnimatorGoals(layer);
        });
        if (hasGoals && isDue)
            Playback.Goals.Apply();
    }
}
