namespace App.Core;

/// <summary>Puts a localised text into the name of the thing beside it.</summary>
public abstract class LocalizedItemName<T> : LocalizedTextBase where T : Component
{
    protected sealed override string ShownText
    {
        get => TryFind(out T? item) ? NameOf(item) : "";
        set
        {
            if (TryFind(out T? item))
                NameOf(item) = value;
        }
    }

    protected abstract ref string NameOf(T item);
}
