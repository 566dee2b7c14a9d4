/*
 * Builds, for a component type, one delegate that makes an instance and one that carries authored
 * values from a source to a target. Of looks a type up or builds its copier; the constructor
 * gathers the fields through AuthoredFields and turns them into code in Compile. Values that may
 * hold references pass through the TreeCopy on the way, the others are assigned directly. The two
 * static dictionaries are shared between threads, each guarded by a lock on itself.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>
/// How components of one class are made and which of their fields copies take over: public fields, and private fields and
/// properties marked <see cref="AuthoredAttribute"/>. Compiled once a class.
/// </summary>
internal sealed class ClassCopier
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, ClassCopier> known = [];
    static readonly Dictionary<Type, FieldInfo[]> referenceFields = [];
    static readonly MethodInfo memberwiseClone = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

    ClassCopier(Type type)
    {
        // A class without a parameterless constructor fails here, before anything is stored for
        // it.
        Create = Expression.Lambda<Func<Component>>(Expression.New(type)).Compile();
        CopyAuthored = Compile(AuthoredFields(type).ToArray());
    }

    public Func<Component> Create { get; }

    public Action<Component, Component, TreeCopy> CopyAuthored { get; }

    public static ClassCopier Of(Type type)
    {
        lock (known)
            if (known.TryGetValue(type, out var found))
                return found;
        // Takes its time, and nobody has to wait for a class that he doesn't need.
        var copier = new ClassCopier(type);
        // Two threads may have built the same class meanwhile. The second look lets the first one
        // stored win, so every caller gets the same instance.
        lock (known)
            return known.TryGetValue(type, out var found) ? found : known[type] = copier;
    }

    /// <summary>Copies of an object go on using the same instance of such a type.</summary>
    public static bool IsShared(Type type) =>
        type == typeof(string) || type.IsPrimitive || type.IsEnum || type.IsPointer
        || typeof(Asset).IsAssignableFrom(type) || typeof(Delegate).IsAssignableFrom(type) || typeof(Type).IsAssignableFrom(type)
        || type.IsDefined(typeof(SharedAssetAttribute), inherit: true)
        || type.GetInterfaces().Any(implemented => implemented.IsDefined(typeof(SharedAssetAttribute), inherit: false));

    /// <summary>
    /// False for an int or a struct of three floats, true for a struct with an array in it and for
    /// any class but string. Primitives must be ruled out before their fields are asked for, since
    /// an int itself holds an int.
    /// </summary>
    public static bool MayHoldReferences(Type type) =>
        type != typeof(string) && (!type.IsValueType || !type.IsPrimitive && !type.IsEnum && ReferenceFields(type).Length > 0);

    /// <summary>The fields of a plain record that its copy may have to re-target, base classes included.</summary>
    public static FieldInfo[] ReferenceFields(Type type)
    {
        // Structs inside structs come back here while the lock is held, which works because a
        // thread may enter its own lock again. Classes end the descent: they count as references
        // without a look inside.
        lock (referenceFields)
            return referenceFields.TryGetValue(type, out var found) ? found : referenceFields[type] =
                WithBases(type).SelectMany(at => at.GetFields(OwnFields)).Where(field => MayHoldReferences(field.FieldType))
                    .ToArray();
    }

    public static object ShallowCopy(object value) => memberwiseClone.Invoke(value, null)!;

    static Action<Component, Component, TreeCopy> Compile(FieldInfo[] fields)
    {
        var (from, to, tree) = (Expression.Parameter(typeof(Component)), Expression.Parameter(typeof(Component)),
            Expression.Parameter(typeof(TreeCopy)));
        var steps = new List<Expression> { Expression.Empty() };
        foreach (var field in fields.Where(field => !field.IsInitOnly))
        {
            Expression value = Expression.Field(Expression.Convert(from, field.DeclaringType!), field);
            // Resolve is handed an object, so a struct with references is boxed and unboxed again;
            // plain values skip that.
            if (MayHoldReferences(field.FieldType))
                value = Expression.Convert(
                    Expression.Call(tree, nameof(TreeCopy.Resolve), null, Expression.Convert(value, typeof(object))),
                    field.FieldType);
            steps.Add(Expression.Assign(Expression.Field(Expression.Convert(to, field.DeclaringType!), field), value));
        }
        var plain = Expression.Lambda<Action<Component, Component, TreeCopy>>(Expression.Block(steps), from, to, tree).Compile();

        // Compiled code may not write read-only fields; reflection may.
        var readOnly = fields.Where(field => field.IsInitOnly).ToArray();
        // These go through Resolve whatever their type, and are written after all the others.
        return readOnly.Length == 0 ? plain : (source, target, copy) =>
        {
            plain(source, target, copy);
            foreach (var field in readOnly)
                field.SetValue(target, copy.Resolve(field.GetValue(source)));
        };
    }

    static IEnumerable<FieldInfo> AuthoredFields(Type type)
    {
        foreach (var at in WithBases(type).TakeWhile(at => at != typeof(Component)))
        {
            foreach (var field in at.GetFields(OwnFields))
                if (field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)))
                    yield return field;
            // For materials in Renderer this finds the field <materials>k__BackingField. Copying
            // writes that field directly, so the setter and its call of Changed do not run.
            foreach (var property in at.GetProperties(OwnFields))
                if (property.IsDefined(typeof(AuthoredAttribute)))
                    yield return at.GetField($"<{property.Name}>k__BackingField", OwnFields)
                        ?? throw new InvalidOperationException(
                            $"{at.Name}.{property.Name} is marked as authored but has no field behind it.");
        }
        // The walk stops short of Component, so this is the one field taken from it.
        yield return typeof(Component).GetField("enabled", OwnFields)!;
    }

    /// <summary>
    /// Reflection does not list private fields of base classes on a derived type, so each class is
    /// asked for its own, the most derived first.
    /// </summary>
    static IEnumerable<Type> WithBases(Type type)
    {
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
            yield return at;
    }
}
