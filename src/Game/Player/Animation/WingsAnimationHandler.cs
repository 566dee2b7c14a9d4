/*
 * Drives the animator of the wings, which itself holds all the values that the properties here
 * read and write. PlayerAnimatorHandler writes flight values straight into the same animator, and
 * OnFrame then derives the up-and-down blend and the beat from them. Now and then it also draws a
 * new way to rest.
 */
namespace App.Player;

/// <summary>Keeps the wings of a hero who wears some in step with his body.</summary>
public sealed class WingsAnimationHandler : Component
{
    /// <summary>How fast they beat on the spot, and on the way.</summary>
    const float IdleTimeScale = 1, OtherTimeScale = 1.5f;

    /// <summary>Seconds after which they may rest in another way.</summary>
    const float RandomTimeDelay = 10;

    /// <summary>
    /// Static, so that the names are turned into hashes once and not in every frame.
    /// </summary>
    static readonly NameHash
        flyX = "FlyX", flyY = "FlyY", flyZ = "FlyZ", flyUpDown = "FlyUpDown", useCar = "UseCar", glide = "Glide",
        glideY = "GlideY", fly = "Fly", onGround = "OnGround", randomState = "RandomState", fwdGlide = "FwdGlide";

    /// <summary>
    /// Assigned from outside and null until then, so OnFrame and PlayerAnimatorHandler.Set both
    /// check it before use.
    /// </summary>
    public Animator? wingsAnimator;

    readonly DurationTimer randomTimer = new();

    public float FlyX { get => Wings.GetFloat(flyX); set => Wings.SetFloat(flyX, value); }
    public float FlyY { get => Wings.GetFloat(flyY); set => Wings.SetFloat(flyY, value); }
    public float FlyZ { get => Wings.GetFloat(flyZ); set => Wings.SetFloat(flyZ, value); }
    public float FlyUpDown { get => Wings.GetFloat(flyUpDown); set => Wings.SetFloat(flyUpDown, value); }
    public float GlideY { get => Wings.GetFloat(glideY); set => Wings.SetFloat(glideY, value); }
    public bool UseCar { get => Wings.GetBool(useCar); set => Wings.SetBool(useCar, value); }
    public bool Glide { get => Wings.GetBool(glide); set => Wings.SetBool(glide, value); }
    public bool Fly { get => Wings.GetBool(fly); set => Wings.SetBool(fly, value); }
    public bool OnGround { get => Wings.GetBool(onGround); set => Wings.SetBool(onGround, value); }
    public bool FwdGlide { get => Wings.GetBool(fwdGlide); set => Wings.SetBool(fwdGlide, value); }
    public int RandomState { get => Wings.GetInt(randomState); set => Wings.SetInt(randomState, value); }

    /// <summary>
    /// The mark only quiets the compiler and checks nothing: whoever uses the properties above must
    /// know that the animator is there.
    /// </summary>
    Animator Wings => wingsAnimator!;

    protected override void OnFirstFrame() => randomTimer.Run(RandomTimeDelay);

    protected override void OnFrame()
    {
        // Everything below reaches into the animator, so without wings the frame ends here, and
        // the timer is not asked either.
        if (!wingsAnimator.Exists())
            return;
        if (randomTimer.Done())
        {
            // Drawn without regard to the last number, so the same one may come again.
            RandomState = Chance.Range(0, 2);
            randomTimer.Run(RandomTimeDelay);
        }
        // Tells only whether there is movement up or down, not which: FlyY of -0.5 and of 0.5 both
        // give 1. A value set from outside lasts until the next frame.
        FlyUpDown = FlyY == 0 ? 0 : 1;
        // One direction is enough: 0, 0 and 0.2 give 1.5, and only three zeros give 1. It applies
        // to the whole animator, not just to the beat.
        Wings.speed = FlyX != 0 || FlyY != 0 || FlyZ != 0 ? OtherTimeScale : IdleTimeScale;
    }
}
