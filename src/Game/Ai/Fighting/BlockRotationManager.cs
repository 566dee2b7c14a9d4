/*
 * Passes the OnKinematic event of the body's RigidbodyHelper on to the walker's
 * BlockRotationUpdate, from creation until destruction. Without such a helper nothing is
 * subscribed, and the walker turns the body as usual.
 */
namespace App.AI;

/// <summary>While a grab moves the body, the walker must not turn it.</summary>
public sealed class BlockRotationManager : AbstractAIScript
{
    RigidbodyHelper? rigidbodyHelper;
    NavmeshWalker walker = null!;

    protected override void OnCreated()
    {
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        rigidbodyHelper = ComponentsRoot.GetComponentSafe<RigidbodyHelper>();
        if (rigidbodyHelper.Exists())
            rigidbodyHelper.OnKinematic += walker.BlockRotationUpdate;
    }

    protected override void OnDestroyed()
    {
        if (rigidbodyHelper.Exists())
            rigidbodyHelper.OnKinematic -= walker.BlockRotationUpdate;
    }
}
