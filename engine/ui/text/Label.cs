using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Text with mark-up and pictures inside it.</summary>
public class Label : Graphic
{
    /// <summary>Never null: no text reads as "".</summary>
    public string Text { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public TextStyle Style { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>Smallest and largest size that the text may take to fit; (0, 0) is off.</summary>
    public Vector2 AutoSize { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    /// <summary>The pictures that <c>&lt;sprite=…&gt;</c> shows.</summary>
    public SpriteSheet? Sprites { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Makes a text that a player wrote show as it stands.</summary>
    public static string Escape(string text) => throw new NotImplementedException();
    /// <summary>The characters that the shipped fonts lack, each once.</summary>
    public static string MissingCharacters(string text) => throw new NotImplementedException();
    /// <summary>Makes <c>&lt;style=name&gt;</c> stand for other tags.</summary>
    public static void DefineStyle(string name, string opening, string closing) => throw new NotImplementedException();
}
