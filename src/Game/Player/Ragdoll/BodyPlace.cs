namespace App.Player;

public static class BodyPlace
{
    extension(SceneObject one)
    {
        /// <summary>
        /// Where he lies, if he was thrown there: his object stays behind until he gets up. Of a thing, its place.
        /// </summary>
        public Vector3 Whereabouts =>
            // Whoever is hidden may never have been awake.
            one.ActiveInHierarchy && one.TryFind(out RagdollHelper? body) ? body.Whereabouts : one.Transform.Position;
    }
}
