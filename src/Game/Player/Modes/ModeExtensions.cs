/*
 * Lets callers ask or stop a mode that may be missing, since extension members accept a null
 * receiver.
 */
namespace App.Player;

static class ModeExtensions
{
    extension(ICharacterModeProvider? mode)
    {
        /// <summary>Not everybody can do everything.</summary>
        public bool IsRunning => mode.Exists() && mode.Running();

        public void StopIfRunning()
        {
            if (mode.IsRunning)
                mode!.Stop();
        }
    }
}
