/*
 * Holds a reference and takes a fresh dirty stamp only when a different object, judged by
 * identity, is put in.
 */
namespace App.GUI;

/// <summary>A variable that holds something which is compared by identity, such as a picture.</summary>
public abstract class AbstractObjectVar : AbstractVar
{
    public abstract object? ObjectValue { get; set; }

    public abstract Type GetObjectType();
}

public sealed class ObjectVar<T>(T? value = null) : AbstractObjectVar where T : class
{
    T? value = value;

    public T? Value
    {
        get => value;
        set
        {
            // A destroyed engine object counts as null here, so putting null over one leaves value
            // and stamp alone.
            if (Missing(this.value) ? Missing(value) : ReferenceEquals(this.value, value))
                return;
            this.value = value;
            dirtyStamp = DirtyStamp.FetchStamp();
        }
    }

    public override object? ObjectValue
    {
        get => Value;
        // An object of another type is stored as null.
        set => Value = value as T;
    }

    public override Type GetObjectType() => typeof(T);

    static bool Missing(T? candidate) => candidate is null or IEngineObject { IsDestroyed: true };
}
