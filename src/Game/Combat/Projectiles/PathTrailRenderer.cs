namespace App.Weapons;

/// <summary>Carries a trail from one point to another.</summary>
public sealed class PathTrailRenderer : Component
{
    const float Arrived = 0.01f;

    /// <summary>Metres a second.</summary>
    public float speed = 5;
    public bool destroyOnFinish;

    /// <summary>Seconds for which the trail fades.</summary>
    public float destroyDellay = 3;

    Vector3 to;
    bool isLeaving;

    public void RenderPath(Vector3 from, Vector3 to)
    {
        Transform.Position = from;
        this.to = to;
        isLeaving = false;
        Object.Active = true;
    }

    protected override void OnFrame()
    {
        Transform.Position = Maths.MoveTowards(Transform.Position, to, speed * Time.Delta);
        if (!destroyOnFinish || isLeaving || Vector3.Distance(Transform.Position, to) > Arrived)
            return;
        isLeaving = true;
        Object.Release(destroyDellay);
    }
}
