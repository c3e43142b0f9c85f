#include "engine/tasks/FrameLoop.hpp"
#include "features/blackjack/scenarios/BlackJackCustomRewardsScenarioService.hpp"
#include "foundation/names/OwnNames.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features::BlackJack;
using Features::GlobalEvents::ContentType;
using testing::ElementsAre;

namespace {

std::vector<std::string> played;
bool isPlinkoReady = false;

class Popup final : public Object, public IBlackJackCustomRewardsScenario {
public:
    explicit Popup(std::string name, const bool* permission = nullptr)
        : _name(std::move(name)),
          _permission(permission) {}
    Task<> Apply(CancellationToken) override {
        played.push_back(_name);
        isPlinkoReady = true;
        return {};
    }
    bool CanBePlayed() override { return !_permission || *_permission; }

private:
    const std::string _name;
    const bool* _permission;
};

class Once final : public Object, public IBlackJackCustomRewardsScenario {
public:
    explicit Once(std::string name) : _name(std::move(name)) {}
    Task<> Apply(CancellationToken) override {
        played.push_back(std::exchange(_name, ""));
        return {};
    }
    bool CanBePlayed() override { return !_name.empty(); }

private:
    std::string _name;
};

}

TEST(Scenarios, MakeRoomForTheNextOfTheirKind) {
    played.clear();
    BlackJackCustomRewardsScenarioService scenarios;
    for (const char* name : {"first kingdom", "second kingdom"}) {
        scenarios.Keep(ContentType::BuildMeta, Make<Once>(name));
        scenarios.ApplyScenarios({});
    }
    EXPECT_THAT(played, ElementsAre("first kingdom", "second kingdom"));
    EXPECT_FALSE(scenarios.AnyCanBePlayed());
}

TEST(Scenarios, PlayInTheOrderOfTheirKinds) {
    const LogCapture log;
    FrameLoop loop;
    played.clear();
    BlackJackCustomRewardsScenarioService scenarios;
    EXPECT_FALSE(scenarios.AnyCanBePlayed());
    scenarios.Keep(ContentType::Plinko, Make<Popup>("plinko", &isPlinkoReady));
    EXPECT_FALSE(scenarios.AnyCanBePlayed());
    scenarios.Keep(ContentType::BuildMeta, Make<Popup>("kingdom"));
    scenarios.Keep(ContentType::BuildMeta, Make<Popup>("second kingdom"));
    scenarios.Keep(ContentType::GateRobbery, Make<Popup>("robbery"));
    scenarios.Keep(Foundation::AddOwnName<ContentType>("Gifts"), Make<Popup>("gifts"));
    scenarios.ApplyScenarios({});
    EXPECT_THAT(played, ElementsAre("kingdom", "plinko", "gifts"))
        << "the first one lets the second play, and a feature's own kind comes last";
    EXPECT_TRUE(log.Has("No exist scenario in sorting order"));
    EXPECT_TRUE(log.Has("Attempt to add exist BuildMeta scenario"));
}

TEST(Scenarios, WaitWhenTheyHaveDoneNothing) {
    const LogCapture log;
    FrameLoop loop;
    BlackJackCustomRewardsScenarioService scenarios;
    scenarios.Keep(ContentType::Plinko, Make<Popup>("never done"));
    scenarios.ApplyScenarios({});
    EXPECT_FALSE(scenarios.AnyCanBePlayed()) << "the table would ask for ever";
    EXPECT_TRUE(log.Has("The scenario for Plinko did nothing"));
    loop.Run(61);
    EXPECT_TRUE(scenarios.AnyCanBePlayed());
}
