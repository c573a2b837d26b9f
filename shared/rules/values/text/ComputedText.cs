namespace OskelShared.Package.Rules;

/// <summary>Base of the texts computed from other values. Supports every context except the game context.</summary>
public abstract class ComputedText : ComputedValue,
    IProvidedIn<SkillContext, StringValue>,
    IProvidedIn<ObjectiveContext, StringValue>,
    IProvidedIn<ExpositionObjectiveContext, StringValue>,
    IProvidedIn<ISkillEffectContext, StringValue>,
    IProvidedIn<ICharacterContext, StringValue>,
    IProvidedInPersistence<StringValue>;
