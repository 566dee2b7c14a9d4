namespace App.Garages;

/// <summary>Moves between where it stands in the scene, closed, and the mark of its open place.</summary>
public sealed class GarageDoors : Component
{
    /// <summary>Metres from its place at which it is there.</summary>
    const float Near = 0.005f;

    /// <summary>Metres a second.</summary>
    public float speed = 1;
    public Transform? openedPostionTransform;

    /// <summary>For a door that does more than move.</summary>
    public Animator? a;

    AudioSource? audio;
    Vector3 openedPosition, closedPosition;

    public event Action? OnClosed;

    public event Action? OnStartOpening;

    public GarageDoorsState State { get; private set; } = GarageDoorsState.Closed;

    public bool IsOpen => State is GarageDoorsState.Opened or GarageDoorsState.Opening;

    public void Open()
    {
        if (IsOpen)
            return;
        if (State == GarageDoorsState.Closed)
            OnStartOpening?.Invoke();
        State = GarageDoorsState.Opening;
    }

    public void Close()
    {
        if (State != GarageDoorsState.Closed)
            State = GarageDoorsState.Closing;
    }

    protected override void OnCreated()
    {
        audio = Find<AudioSource>();
        closedPosition = Transform.Position;
        openedPosition = openedPostionTransform.Exists() ? openedPostionTransform.Position : closedPosition;
    }

    protected override void OnFrame()
    {
        if (State == GarageDoorsState.Opening && MoveTo(openedPosition, open: 1))
            State = GarageDoorsState.Opened;
        else if (State == GarageDoorsState.Closing && MoveTo(closedPosition, open: 0))
        {
            State = GarageDoorsState.Closed;
            OnClosed?.Invoke();
        }
        // It costs nothing while the door stands.
        if (a.Exists())
            a.Enabled = State is GarageDoorsState.Opening or GarageDoorsState.Closing || a.GetBool("PlayingAnim");
    }

    /// <summary>Answers whether it is there. While its clip plays, it waits for that.</summary>
    bool MoveTo(Vector3 place, int open)
    {
        if (Vector3.DistanceSquared(Transform.Position, place) < Near * Near)
            return true;
        if (a.Exists())
        {
            if (a.GetBool("PlayingAnim"))
                return false;
            a.Enabled = true;
            a.SetInt("Open", open);
        }
        if (audio.Exists() && !audio.IsPlaying)
            audio.Play();
        Transform.Position = Maths.MoveTowards(Transform.Position, place, speed * Time.Delta);
        return false;
    }
}
