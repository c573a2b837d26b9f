namespace OskelShared.Package.Rules;

/// <summary>A text made of other values, for every context but the battle as a whole.</summary>
public abstract class ComputedText : ComputedValue,
    IProvidedIn<SkillContext, StringValue>,
    IProvidedIn<ObjectiveContext, StringValue>,
    IProvidedIn<ExpositionObjectiveContext, StringValue>,
    IProvidedIn<ISkillEffectContext, StringValue>,
    IProvidedIn<ICharacterContext, StringValue>,
    IProvidedInPersistence<StringValue>;
