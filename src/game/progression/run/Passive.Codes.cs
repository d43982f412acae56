namespace Korvan.Game;

public static partial class Passive
{
    public const string S001 = "S001";
    public const string S002 = "S002";
    public const string S003 = "S003";
    public const string S004 = "S004";
    public const string S005 = "S005";
    public const string S006 = "S006";
    public const string S007 = "S007";
    public const string S008 = "S008";
    public const string S009 = "S009";
    public const string S010 = "S010";
    public const string S011 = "S011";
    public const string S012 = "S012";
    public const string S013 = "S013";
    public const string S014 = "S014";
    public const string S015 = "S015";
    public const string S016 = "S016";
    public const string S017 = "S017";
    public const string S018 = "S018";
    public const string S019 = "S019";
    public const string S021 = "S021";
    public const string S022 = "S022";
    public const string S023 = "S023";
    public const string S029 = "S029";
    public const string S030 = "S030";
    public const string S032 = "S032";
    public const string S033 = "S033";
    public const string S034 = "S034";
    public const string S035 = "S035";
    public const string S036 = "S036";
    public const string S038 = "S038";
    public const string S039 = "S039";
    public const string S040 = "S040";
    public const string S041 = "S041";
    public const string S042 = "S042";
    public const string S043 = "S043";

    public const string A001 = "A001";
    public const string A002 = "A002";
    public const string A003 = "A003";
    public const string A004 = "A004";
    public const string A005 = "A005";
    public const string A006 = "A006";
    public const string A007 = "A007";
    public const string A008 = "A008";
    public const string A009 = "A009";
    public const string A010 = "A010";
    public const string A011 = "A011";
    public const string A012 = "A012";
    public const string A013 = "A013";
    public const string A014 = "A014";
    public const string A015 = "A015";
    public const string A016 = "A016";
    public const string A017 = "A017";
    public const string A018 = "A018";
    public const string A019 = "A019";
    public const string A021 = "A021";
    public const string A022 = "A022";
    public const string A027 = "A027";
    public const string A029 = "A029";
    public const string A030 = "A030";
    public const string A031 = "A031";
    public const string A032 = "A032";
    public const string A033 = "A033";
    public const string A034 = "A034";
    public const string A035 = "A035";
    public const string A036 = "A036";
    public const string A037 = "A037";
    public const string A038 = "A038";
    public const string A039 = "A039";
    public const string A041 = "A041";
    public const string A042 = "A042";

    public const string E001 = "E001";
    public const string E002 = "E002";
    public const string E003 = "E003";
    public const string E004 = "E004";
    public const string E005 = "E005";
    public const string E006 = "E006";
    public const string E007 = "E007";
    public const string E008 = "E008";
    public const string E009 = "E009";
    public const string E010 = "E010";
    public const string E011 = "E011";
    public const string E012 = "E012";
    public const string E013 = "E013";
    public const string E014 = "E014";
    public const string E015 = "E015";
    public const string E018 = "E018";
    public const string E019 = "E019";
    public const string E021 = "E021";
    public const string E022 = "E022";
    public const string E023 = "E023";
    public const string E024 = "E024";
    public const string E025 = "E025";
    public const string E026 = "E026";
    public const string E027 = "E027";
    public const string E028 = "E028";
    public const string E029 = "E029";
    public const string E030 = "E030";
    public const string E031 = "E031";
    public const string E032 = "E032";
    public const string E033 = "E033";
    public const string E034 = "E034";
    public const string E037 = "E037";
    public const string E040 = "E040";
    public const string E041 = "E041";

    public static readonly IReadOnlyList<string> SurvivalCodes =
    [
        S001,
        S002,
        S003,
        S004,
        S005,
        S006,
        S007,
        S008,
        S009,
        S010,
        S011,
        S012,
        S013,
        S014,
        S015,
        S016,
        S017,
        S018,
        S019,
        S021,
        S022,
        S023,
        S029,
        S030,
        S032,
        S033,
        S034,
        S035,
        S036,
        S038,
        S039,
        S040,
        S041,
        S042,
        S043,
    ];

    public static readonly IReadOnlyList<string> AttackCodes =
    [
        A001,
        A002,
        A003,
        A004,
        A005,
        A006,
        A007,
        A008,
        A009,
        A010,
        A011,
        A012,
        A013,
        A014,
        A015,
        A016,
        A017,
        A018,
        A019,
        A021,
        A022,
        A027,
        A029,
        A030,
        A032,
        A033,
        A034,
        A035,
        A036,
        A037,
        A038,
        A039,
        A041,
        A031,
        A042,
    ];

    public static readonly IReadOnlyList<string> EnergyCodes =
    [
        E001,
        E002,
        E003,
        E004,
        E005,
        E006,
        E007,
        E008,
        E009,
        E010,
        E011,
        E012,
        E013,
        E014,
        E015,
        E018,
        E019,
        E021,
        E022,
        E023,
        E024,
        E025,
        E026,
        E027,
        E028,
        E029,
        E030,
        E031,
        E032,
        E033,
        E034,
        E037,
        E040,
        E041,
    ];
}
