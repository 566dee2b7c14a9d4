/*
 * Reads the stick anew in each physics step, turns it by the camera into a direction in the world
 * and hands that to gliding and walking, while climbing gets the raw axes. The frame code stores a
 * jump for this step to use, and moves the strafe blends toward the goals set here.
 */
namespace App.Player;

/// <summary>Every physics step: where the stick takes the hero.</summary>
public sealed partial class PlayerController
{
    /// <summary>These carry him by themselves.</summary>
    const CharacterMode Carried =
        CharacterMode.Car | CharacterMode.Bike | CharacterMode.Bicycle | CharacterMode.Helicopter | CharacterMode.Climb;

    protected override void OnPhysicsStep()
    {
        var canMove = CanMove;
        var stick = canMove ? InputUtils.Joystick.GetAxes() : Vector2.Zero;
        var runFast = canMove && InputUtils.Sprint.IsPressed;
        // Comes before the returns below, since climbing is itself one of the carried modes that
        // end the step.
        if (climb.Exists())
            climb.Control(stick.X, stick.Y);
        var view = ViewDirections.Now;
        var way = view.Way(stick.X, stick.Y);
        glide.Control(way);

        var material = way != Vector3.Zero || climb.IsRunning ? motionPhysicMat : stationaryPhysicMat;
        if (capsule.material != material)
            capsule.material = material;
        BlendStrafe(canMove, runFast, stick, view.Ahead);

        if (modes.ContainsRunningProvidersFlags(Carried))
        {
            // Or he would make up for it when he gets out.
            jump = false;
            return;
        }
        var isWalkedByNavigator = navigator.Exists() && navigator.Navigating;
        if (!canMove || characterRotator.Exists() && characterRotator.FixingRotation)
        {
            // While the navigator walks him, a zero move from here would compete with it.
            if (!isWalkedByNavigator)
                characterControl.Move(Vector3.Zero, false, false, false, Vector3.Zero, Time.PhysicsStep);
            return;
        }
        // Only where designers have the keys read without the buttons on the screen.
        if (InputUtils.HasCursorControl && Input.Held(Key.LeftShift))
            way /= 2;
        if (!isWalkedByNavigator)
            characterControl.Move(way, runFast, Input.Held(Key.C), jump, view.Ahead, Time.PhysicsStep);
        // Cleared even if the navigator walked him and the press went unused, so it can't fire
        // later.
        jump = false;
    }

    void BlendStrafe(bool canMove, bool runFast, Vector2 stick, Vector3 ahead)
    {
        if (canMove && fight.Running())
        {
            fight.UpdateStrafe(ahead, stick.X, stick.Y);
            return;
        }
        // With the stick at (0.5, 1), sprinting gives (0, 1), gliding (0.5, 0) and walking (0.5,
        // 1); sprint is tested before gliding.
        var goal = !canMove ? Vector2.Zero
            : runFast ? Vector2.UnitY
            : stick with { Y = glide.Running() ? 0 : stick.Y };
        animatorHandler.StrafeX.BlendTo(goal.X);
        animatorHandler.StrafeY.BlendTo(goal.Y);
    }
}
