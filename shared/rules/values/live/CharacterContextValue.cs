using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A character of the running battle. Once the character has left its battle, the value stays empty.</summary>
[ConcreteValueType]
[VantleDropdownPath("Other", "Character Context")]
public sealed class CharacterContextValue : ConcreteValue<CharacterContextValue>
{
    private ICharacterContext? value;

    public CharacterContextValue() { }
    public CharacterContextValue(ICharacterContext? character) => value = character;

    [JsonIgnore]
    public ICharacterContext? Value
    {
        get
        {
            if (value is { GameContext: null })
                value = null;
            return value;
        }
    }

    public override string DescribeValue => "<Character Instance>";
    public override bool IsEqualTo(IValue? other) => other is CharacterContextValue character && ReferenceEquals(Value, character.Value);
}
