/*
 * Lets physics drop a mech while its navmesh agent is off, asks the controller on each update
 * whether it has landed, and swaps the two back on leaving.
 */
namespace App.AI;

/// <summary>Falls out of the sky until it stands.</summary>
sealed class MechAIStateDeploy(IAIEntity mech, WarMachineStates states) : WarMachineState(mech, states)
{
    readonly MechController controller = mech.Owner.Find<MechController>()!;
    bool isLanded;

    protected override bool EndsWithLife => false;

    protected override void OnEnter()
    {
        SetFalling(true);
        isLanded = false;
    }

    /// <summary>
    /// Stays true once set, and TryLand isn't called again after it succeeds.
    /// </summary>
    protected override void OnUpdate(float deltaTime) => isLanded = isLanded || controller.TryLand();

    protected override void OnExit() => SetFalling(false);

    protected override AIState? Choose() => isLanded ? States.Idle : this;

    void SetFalling(bool isFalling)
    {
        // Physics and agent would both move the body, so one goes off as the other comes on.
        controller.Rigidbody.isKinematic = !isFalling;
        NavMeshAgent.OrNull()?.Enabled = !isFalling;
        controller.SetActiveFallingEffect(isFalling);
    }
}
