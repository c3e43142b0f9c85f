#include "engine/base/OrderedMap.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/time/DateTime.hpp"

#include <gmock/gmock.h>

#include <map>

using namespace engine;

namespace {

enum class Colour { Red = 1, Green = 4 };
BOOST_DESCRIBE_ENUM(Colour, Red, Green)

enum class Letter {
    A,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
    K,
    L,
    M,
    N,
    O,
    P,
    Q,
    R,
    S,
    T,
    U,
    V,
    W,
    X,
    Y,
    Z,
    a,
    b,
    c,
    d,
    e,
    f,
    g,
    h,
    i,
    j,
    k,
    l,
    m,
    n,
    o,
    p,
    q,
    r,
    s,
    t,
    u,
    v,
    w,
    x,
    y,
    z,
    Last = 99
};
DESCRIBE_LONG_ENUM(Letter, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z, a, b,
                   c, d, e, f, g, h, i, j, k, l, m, n, o, p, q, r, s, t, u, v, w, x, y, z, Last)

struct Gift {
    std::string Name;
    std::int64_t Amount = 5;
    bool operator==(const Gift&) const = default;
};
BOOST_DESCRIBE_STRUCT(Gift, (), (Name, Amount))

struct Player : Gift {
    Colour Favourite = Colour::Red;
    float Speed = 1.5f;
    std::vector<Gift> Gifts;
    std::map<Colour, int> Counts;
    OrderedMap<std::string, int> Order;
    std::optional<Gift> Best;
    DateTime Born;
    bool operator==(const Player&) const = default;
};
BOOST_DESCRIBE_STRUCT(Player, (Gift), (Favourite, Speed, Gifts, Counts, Order, Best, Born))

TEST(Reflection, WritesARecordAsJsonAndReadsItBack) {
    Player player;
    player.Name = "Ünal";
    player.Amount = 9'007'199'254'740'993;
    player.Favourite = Colour::Green;
    player.Speed = 0.1f;
    player.Gifts = {{"Pouch", 1}, {"Jar", 2}};
    player.Counts = {{Colour::Green, 3}};
    player.Order["z"] = 1;
    player.Order["a"] = 2;
    player.Best = Gift{"Chest", 7};
    player.Born = DateTime(2026, 12, 23, 18, 30, 5);
    const std::string text = ToJsonText(player);
    EXPECT_EQ(text, R"({
  "Name": "Ünal",
  "Amount": 9007199254740993,
  "Favourite": 4,
  "Speed": 0.1,
  "Gifts": [
    {
      "Name": "Pouch",
      "Amount": 1
    },
    {
      "Name": "Jar",
      "Amount": 2
    }
  ],
  "Counts": {
    "Green": 3
  },
  "Order": {
    "z": 1,
    "a": 2
  },
  "Best": {
    "Name": "Chest",
    "Amount": 7
  },
  "Born": "2026-12-23T18:30:05"
})");
    EXPECT_EQ(FromJsonText<Player>(text), player);
}

TEST(Reflection, KeepsDefaultsForWhatIsAbsentNullOrUnknown) {
    const auto player = FromJsonText<Player>(R"({
        // a comment
        "Amount": null, "Favourite": "Green", "Counts": {"Purple": 1, "1": 2}, "New": []
    })");
    EXPECT_EQ(player.Amount, 5);
    EXPECT_EQ(player.Favourite, Colour::Green);
    EXPECT_EQ(player.Counts, (std::map<Colour, int>{{Colour::Red, 2}}));
}

struct Shelf {
    std::vector<std::shared_ptr<Gift>> Row;
    std::map<int, std::shared_ptr<Gift>> ByDay;
    std::shared_ptr<Gift> Best = std::make_shared<Gift>();
    std::vector<int> Places;
};
BOOST_DESCRIBE_STRUCT(Shelf, (), (Row, ByDay, Best, Places))

TEST(Reflection, HasNoPointerToNothingInAListOrAMap) {
    const auto shelf = FromJsonText<Shelf>(R"({
        "Row": [null, {"Name": "Jar"}, null], "ByDay": {"1": null, "2": {"Name": "Pouch"}},
        "Best": null, "Places": [3, null, 5]
    })");
    ASSERT_EQ(shelf.Row.size(), 1u);
    EXPECT_EQ(shelf.Row[0]->Name, "Jar");
    ASSERT_EQ(shelf.ByDay.size(), 1u);
    EXPECT_EQ(shelf.ByDay.at(2)->Name, "Pouch");
    EXPECT_EQ(shelf.Best, nullptr);
    EXPECT_EQ(shelf.Places, (std::vector{3, 0, 5})) << "each keeps its place";
}

TEST(Reflection, NamesThePlaceOfAValueThatDoesNotFit) {
    const std::vector<std::pair<std::string, std::string>> cases{
        {R"({"Gifts": [{"Amount": 1}, {"Amount": "much"}]})", R"(Gifts.1.Amount: "much" is no long)"},
        {R"({"Counts": {"Red": 3000000000}})", "Counts.Red: 3000000000 is no int"},
        {R"({"Counts": {"Red": "3000000000"}})", R"(Counts.Red: "3000000000" is no int)"},
        {R"({"Amount": 1.5})", "Amount: 1.5 is no long"},
        {R"({"Amount": 1e300})", "Amount: 1e+300 is no long"},
        {R"({"Favourite": "Blue"})", R"(Favourite: "Blue" is no Colour)"},
        {R"({"Born": "yesterday"})", R"(Born: "yesterday" is no DateTime)"},
    };
    for (const auto& [text, message] : cases) {
        try {
            FromJsonText<Player>(text);
            ADD_FAILURE() << text;
        } catch (const JsonError& error) {
            EXPECT_EQ(error.what(), message);
        }
    }
    EXPECT_THROW(FromJsonText<Player>("{"), JsonError);
}

TEST(Reflection, KnowsTheNamesOfEnumerations) {
    EXPECT_EQ(NameOf(Colour::Green), "Green");
    EXPECT_EQ(NameOf(Colour(7)), "7");
    EXPECT_EQ(ValueOf<Colour>("Red"), Colour::Red);
    EXPECT_EQ(ValueOf<Colour>("red"), std::nullopt);
    EXPECT_EQ(TypeOf<Letter>().Values.size(), 53u);
    EXPECT_EQ(ValueOf<Letter>("Last"), Letter::Last);
}

TEST(DateTime, ReadsAndWritesOneFixedForm) {
    EXPECT_EQ(DateTime().Text(), "0001-01-01 00:00:00");
    EXPECT_EQ(DateTime::Parse("2024-02-29 23:59:59"), DateTime(2024, 2, 29, 23, 59, 59));
    for (const char* text :
         {"2023-02-29 00:00:00", "2024-02-29", "2024-02-29 24:00:00", "2024-2-29 00:00:00 ", ""})
        EXPECT_EQ(DateTime::Parse(text), std::nullopt) << text;
    EXPECT_EQ(DateTime::FromUnixSeconds(86400).Text(), "1970-01-02 00:00:00");
    EXPECT_EQ(DateTime(2026, 12, 23, 18, 30).Date(), DateTime(2026, 12, 23));
}

TEST(Json, IsRefusedWhenItIsNestedTooDeep) {
    const auto nested = [](std::size_t levels) {
        return std::string(levels, '[') + std::string(levels, ']');
    };
    using Numbers = std::vector<std::vector<int>>;
    EXPECT_NO_THROW(FromJsonText<Numbers>(nested(2)));
    EXPECT_THROW(FromJsonText<Numbers>(nested(300'000)), JsonError);
    EXPECT_THROW(FromJsonText<Numbers>(std::string(300'000, '[')), JsonError);
}

TEST(DateTime, ReadsTheUsualFormsAsTheyAreWritten) {
    const DateTime evening(2026, 12, 23, 18, 30, 5);
    const std::vector<std::pair<const char*, std::optional<DateTime>>> cases{
        {"2026-12-23 18:30:05", evening},
        {"2026-12-23T18:30:05", evening},
        {"2026-12-23T18:30:05Z", evening},
        {"2026-12-23T18:30:05.1234567+03:00", evening},
        {"12/23/2026 18:30:05 +00:00", evening},
        {"12/23/2026 6:30:05 PM", evening},
        {"Wed, 23 Dec 2026 18:30:05 GMT", evening},
        {"2026-12-23T18:30", DateTime(2026, 12, 23, 18, 30)},
        {"2026-12-23", DateTime(2026, 12, 23)},
        {"0001-01-01T00:00:00", DateTime()},
        {"2026-02-30T18:30:05", std::nullopt},
        {"2026-12-23 25:00:00", std::nullopt},
        {"2026-12-23 18:30:99", std::nullopt},
        {"soon", std::nullopt},
        {"", std::nullopt},
    };
    for (const auto& [text, date] : cases)
        EXPECT_EQ(DateTime::Read(text), date) << text;
}

}
