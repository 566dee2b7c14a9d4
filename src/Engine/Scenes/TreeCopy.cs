using System.Collections;

namespace Engine.Scenes;

/// <summary>
/// One copy of a tree. First all objects and components are made, then their authored data is taken over, so that
/// references inside the tree find their counterparts; references outside and shared assets stay as they are.
/// </summary>
internal sealed class TreeCopy
{
    readonly Dictionary<object, object> counterparts = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> components = [];

    /// <summary>Copies the tree and answers what stands in it for the wanted object or component.</summary>
    public object Copy(SceneObject root, EngineObject wanted)
    {
        Make(root);
        foreach (var (from, to) in components)
            ClassCopier.Of(from.GetType()).CopyAuthored(from, to, this);
        return counterparts[wanted];
    }

    /// <summary>
    /// What a copied field holds: the counterpart, the shared asset itself, or a copy of a plain record or list.
    /// </summary>
    public object? Resolve(object? value)
    {
        if (value is null || counterparts.TryGetValue(value, out var counterpart))
            return value is null ? null : counterparts[value];
        if (value is EngineObject || ClassCopier.IsShared(value.GetType()))
            return value;
        return value switch
        {
            Array array => CopyArray(array),
            IDictionary dictionary => CopyDictionary(dictionary),
            IList { IsFixedSize: false } list => CopyList(list),
            _ => CopyRecord(value),
        };
    }

    SceneObject Make(SceneObject from)
    {
        var to = new SceneObject(from.Name) { Tag = from.Tag, Layer = from.Layer, Active = from.Active };
        to.Transform.SetLocalPose(from.Transform.LocalPosition, from.Transform.LocalRotation);
        to.Transform.LocalScale = from.Transform.LocalScale;
        counterparts.Add(from, to);
        counterparts.Add(from.Transform, to.Transform);
        foreach (var component in from.Components)
        {
            var made = ClassCopier.Of(component.GetType()).Create();
            to.Components.Add(made);
            counterparts.Add(component, made);
            components.Add((component, made));
        }
        foreach (var child in from.Children)
            to.Children.Add(Make(child));
        return to;
    }

    Array CopyArray(Array from)
    {
        var to = (Array)from.Clone();
        counterparts.Add(from, to);
        if (ClassCopier.MayHoldReferences(from.GetType().GetElementType()!) && from.Rank == 1)
            for (var i = 0; i < from.Length; i++)
                to.SetValue(Resolve(from.GetValue(i)), i);
        return to;
    }

    IList CopyList(IList from)
    {
        var to = (IList)Activator.CreateInstance(from.GetType(), nonPublic: true)!;
        counterparts.Add(from, to);
        foreach (var item in from)
            to.Add(Resolve(item));
        return to;
    }

    IDictionary CopyDictionary(IDictionary from)
    {
        var to = (IDictionary)Activator.CreateInstance(from.GetType(), nonPublic: true)!;
        counterparts.Add(from, to);
        foreach (DictionaryEntry entry in from)
            to.Add(Resolve(entry.Key)!, Resolve(entry.Value));
        return to;
    }

    object CopyRecord(object from)
    {
        var to = ClassCopier.ShallowCopy(from);
        if (!from.GetType().IsValueType)
            counterparts.Add(from, to);
        foreach (var field in ClassCopier.ReferenceFields(from.GetType()))
            field.SetValue(to, Resolve(field.GetValue(from)));
        return to;
    }
}
