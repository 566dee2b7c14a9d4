namespace App.GUI;

/// <summary>Writing the value that it already holds is no change.</summary>
public abstract class AbstractDefaultVar<T>(T value) : AbstractVar
{
    T value = value;

    public T Value
    {
        get => value;
        set
        {
            if (Compare(value))
                return;
            this.value = value;
            dirtyStamp = DirtyStamp.FetchStamp();
        }
    }

    protected virtual bool Compare(T candidate) => EqualityComparer<T>.Default.Equals(candidate, value);
}
