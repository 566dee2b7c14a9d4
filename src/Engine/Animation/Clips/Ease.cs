namespace Engine.Animation;

/// <summary>How a movement comes into a key.</summary>
public enum Ease
{
    /// <summary>Through the key in one flow; slows down where the movement turns back.</summary>
    Smooth,

    /// <summary>Faster and faster until it lands: a punch, a stamp, a fall.</summary>
    Strike,

    /// <summary>At one speed from the key before.</summary>
    Even,
}
