namespace Trailvex.Client.UI;

/// <summary>Defines the named styles that rich text can refer to.</summary>
internal static class NamedStyles
{
    [BeforeFirstScene(50)]
    public static void Define()
    {
        Label.DefineStyle("Checkpoint", "<color=#FFC42E>", "</color>");
        Label.DefineStyle("Damage", "<b><color=#A93A1C>", "</color></b>");
        Label.DefineStyle("UsingSkill", "<color=#FFC42E>", "</color>");
    }
}
