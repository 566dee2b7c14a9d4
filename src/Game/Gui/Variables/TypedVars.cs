/*
 * Gives each kind of value that screens use its own closed variable type over AbstractDefaultVar.
 * Most only pass on a start value; FloatVar brings its own comparison and EnumVar turns an
 * enumeration's value into an int. Types that hold the same thing, such as IntVar and LayerVar,
 * stay distinct, so one cannot be passed for the other.
 */
using System.Drawing;

namespace App.GUI;

public sealed class BoolVar(bool value = false) : AbstractDefaultVar<bool>(value);

public sealed class IntVar(int value = 0) : AbstractDefaultVar<int>(value);

public sealed class LongVar(long value = 0) : AbstractDefaultVar<long>(value);

public sealed class DoubleVar(double value = 0) : AbstractDefaultVar<double>(value);

/// <summary>
/// Null is allowed; BaseView draws it as an empty text.
/// </summary>
public sealed class StringVar(string? value = "") : AbstractDefaultVar<string?>(value);

/// <summary>
/// The comparison has no tolerance: 0.5 and 0.5001 differ, while 0 and -0 are equal.
/// </summary>
public sealed class FloatVar(float value = 0) : AbstractDefaultVar<float>(value)
{
    /// <summary>What is no number always counts as a change.</summary>
    protected override bool Compare(float candidate) => candidate == Value;
}

/// <summary>Holds the number of an enumeration's value.</summary>
public sealed class EnumVar(int value) : AbstractDefaultVar<int>(value)
{
    /// <summary>
    /// Throws an OverflowException for a value outside the range of int.
    /// </summary>
    public EnumVar(Enum value) : this(Convert.ToInt32(value)) { }
}

public sealed class LayerVar(int value = 0) : AbstractDefaultVar<int>(value);

public sealed class LayerMaskVar(int value = 0) : AbstractDefaultVar<int>(value);

public sealed class TagVar(string? value = "") : AbstractDefaultVar<string?>(value);

/// <summary>
/// System.Drawing, imported above, has a Color too, so the engine's is named in full.
/// </summary>
public sealed class ColorVar(Engine.Rendering.Color value = default) : AbstractDefaultVar<Engine.Rendering.Color>(value);

public sealed class Vector2Var(Vector2 value = default) : AbstractDefaultVar<Vector2>(value);

public sealed class Vector3Var(Vector3 value = default) : AbstractDefaultVar<Vector3>(value);

public sealed class Vector4Var(Vector4 value = default) : AbstractDefaultVar<Vector4>(value);

public sealed class Vector2IntVar(Point value = default) : AbstractDefaultVar<Point>(value);

public sealed class Vector3IntVar((int X, int Y, int Z) value = default) : AbstractDefaultVar<(int X, int Y, int Z)>(value);

public sealed class RectVar(RectangleF value = default) : AbstractDefaultVar<RectangleF>(value);

public sealed class RectIntVar(Rectangle value = default) : AbstractDefaultVar<Rectangle>(value);

public sealed class BoundsVar(Bounds value = default) : AbstractDefaultVar<Bounds>(value);

public sealed class BoundsIntVar(((int X, int Y, int Z) Position, (int X, int Y, int Z) Size) value = default)
    : AbstractDefaultVar<((int X, int Y, int Z) Position, (int X, int Y, int Z) Size)>(value);
