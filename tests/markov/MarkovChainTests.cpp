#include "engine/storage/Files.hpp"
#include "markov/engine/MarkovProcessConfiguration.hpp"
#include "markov/engine/MarkovTypes.hpp"

#include <gmock/gmock.h>

using namespace Markov;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::ThrowsMessage;

namespace {

std::string walk;

class LetterNode final : public MarkovNode {
public:
    explicit LetterNode(std::string id, std::string letter = {}) : _letter(letter.empty() ? id : letter) {
        ID = std::move(id);
    }
    void Execute() override { walk += _letter; }

private:
    const std::string _letter;
};

class MarkovChainWalk : public testing::Test {
protected:
    MarkovChainWalk() { walk.clear(); }

    LetterNode _a{"A"}, _b{"B"}, _c{"C"};
    MarkovChain _chain;
};

TEST_F(MarkovChainWalk, TakesTheFirstTransitionWhoseConditionsAllHold) {
    int asked = 0;
    const auto no = [&] { return ++asked < 0; };
    const auto yes = [&] { return ++asked > 0; };
    _chain.AddTransition(_a, _b, {no, yes});
    _chain.AddTransition(_a, _c, {yes, yes});
    _chain.AddTransition(_a, _b, {});
    _chain.GenerateSequence(_a);
    EXPECT_EQ(walk, "AC");
    EXPECT_EQ(asked, 3) << "the first false condition ends its transition";
}

TEST_F(MarkovChainWalk, EndsALoopAfterAsManyStepsAsThereAreSources) {
    _chain.AddTransition(_a, _b, {});
    _chain.AddTransition(_b, _a, {});
    _chain.GenerateSequence(_a);
    EXPECT_EQ(walk, "ABA");
}

TEST_F(MarkovChainWalk, KnowsNodesByTheirIdAndKeepsTheFirst) {
    LetterNode sameAsA("A", "x"), sameAsB("B", "y");
    _chain.AddTransition(_a, sameAsB, {[] { return false; }});
    _chain.AddTransition(sameAsA, _b, {});
    _chain.AddTransition(sameAsB, _c, {});
    _chain.GenerateSequence(_a);
    EXPECT_EQ(walk, "AyC");
    EXPECT_EQ(_chain.GetMarkovNodeByType<LetterNode>(), &_a);
}

class CountingNode final : public MarkovNode {
public:
    struct Settings {
        int Step = 1;
    };
    explicit CountingNode(Settings settings) : _settings(settings) {}
    void Execute() override { walk += std::to_string(_count += _settings.Step); }
    void Initialize() override { _count = 0; }

private:
    const Settings _settings;
    int _count = 0;
};
BOOST_DESCRIBE_STRUCT(CountingNode::Settings, (), (Step))

class IsFreshCondition final : public MarkovCondition {
protected:
    bool IsTrue() const override { return walk.size() < 2; }
};

class GraphFile : public testing::Test {
protected:
    GraphFile() {
        walk.clear();
        MarkovTypes::AddNodes<CountingNode>();
        MarkovTypes::AddConditions<IsFreshCondition>();
        engine::SetContentFolder(_content);
        Write("Main", R"({
            "Nodes": { "One": { "Type": "CountingNode" }, "Two": { "Type": "CountingNode", "Step": 2 } },
            "Transitions": [
                { "From": "One", "To": "Two", "Conditions": [{ "Type": "IsFreshCondition", "IsPositiveCondition": false }] },
                { "From": "One", "To": "One" }] })");
    }
    ~GraphFile() override {
        std::filesystem::remove_all(_content);
        engine::SetContentFolder({});
    }
    void Write(const std::string& name, std::string_view graph) {
        std::filesystem::create_directories(_content / "config/markov");
        engine::WriteFile(_content / "config/markov" / (name + ".json"), graph);
    }
    std::string Run(const std::string& name) {
        walk.clear();
        const auto configuration = _scope->Create<MarkovProcessConfiguration>(name);
        MarkovChain chain;
        for (int build = 0; build < 2; ++build) {
            configuration->InitializeProcesses(chain);
            chain.GenerateSequence(configuration->StartNode());
            walk += ' ';
        }
        return walk;
    }

private:
    const std::filesystem::path _content = std::filesystem::path(testing::TempDir()) / "graphs";
    engine::OpenScope _scope = engine::Scope::OpenRoot("Test");
};

TEST_F(GraphFile, RunsAsItIsWrittenAndForgetsAtEachBuild) { EXPECT_EQ(Run("Main"), "12 12 "); }

TEST_F(GraphFile, CanChangeOneNodeOfAnother) {
    Write("Changed", R"({ "Base": "Main", "Nodes": { "One": { "Step": 5 } } })");
    EXPECT_EQ(Run("Changed"), "510 52 ");
}

TEST_F(GraphFile, NamesWhatIsWrongWithIt) {
    const std::vector<std::pair<const char*, const char*>> cases{
        {R"({ "Nodes": { "One": { "Type": "Lost" } }, "Transitions": [] })",
         "node One: nothing is called Lost"},
        {R"({ "Nodes": { "One": { "Type": "CountingNode", "Stop": 1 } }, "Transitions": [] })",
         "node One: CountingNode has no setting Stop"},
        {R"({ "Nodes": {}, "Transitions": [{ "From": "A", "To": "B" }] })", "unknown node A"},
        {R"({ "Base": "Missing" })", "there is no such file"},
    };
    for (const auto& [graph, problem] : cases) {
        Write("Broken", graph);
        EXPECT_THAT([&] { Run("Broken"); }, ThrowsMessage<GraphError>(AllOf(
                                                HasSubstr("config/markov/Broken.json"), HasSubstr(problem))));
    }
}

}
