namespace Utility.Localization;

/// <summary>A language that the game can be played in.</summary>
/// <param name="languageIsoCode">Two letters, such as "en". The server keeps it for each player.</param>
/// <param name="languageName">As those who speak it call it.</param>
/// <param name="isAutoDetected">Whether a device set to it starts the game in it.</param>
public sealed record LanguageItem(string languageIsoCode, string languageName, bool isAutoDetected = true);
