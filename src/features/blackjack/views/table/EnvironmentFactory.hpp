#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/templates/Templates.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

struct EnvironmentViewConfig {
    static constexpr const char* FileName = "blackjack/views/Environment";

    engine::TemplateHandle DeckViewPrefab, NextDeckActorPrefab, ScoreViewPrefab;
};
BOOST_DESCRIBE_STRUCT(EnvironmentViewConfig, (), (DeckViewPrefab, NextDeckActorPrefab, ScoreViewPrefab))

// Makes what stands on the table; the bars look as the current kingdom has them.
class IEnvironmentFactory {
public:
    virtual ~IEnvironmentFactory() = default;
    virtual Foundation::Actor& SpawnDeck(engine::SceneObject& point) = 0;
    virtual Foundation::Actor& SpawnNextDeck(engine::SceneObject& point) = 0;
    virtual Foundation::Actor& SpawnEnergyBar(engine::SceneObject& point) = 0;
    virtual Foundation::Actor& SpawnScoreBar(engine::SceneObject& point) = 0;
    virtual Foundation::Actor& SpawnBlackJackScoreBar(engine::SceneObject& point) = 0;
};

class EnvironmentFactory final : public engine::Object, public IEnvironmentFactory {
public:
    explicit EnvironmentFactory(engine::Scope* container) : _container(container) {}

    Foundation::Actor& SpawnDeck(engine::SceneObject& point) override {
        return Spawn(_config->DeckViewPrefab, point);
    }
    Foundation::Actor& SpawnNextDeck(engine::SceneObject& point) override {
        return Spawn(_config->NextDeckActorPrefab, point);
    }
    Foundation::Actor& SpawnEnergyBar(engine::SceneObject& point) override {
        return Spawn(_biomeService->CurrentBiomeConfig().Value()->BlackJackData.EnergyBarContainer, point);
    }
    Foundation::Actor& SpawnScoreBar(engine::SceneObject& point) override {
        return Spawn(_biomeService->CurrentBiomeConfig().Value()->UIData.ScoreBarActorContainer, point);
    }
    Foundation::Actor& SpawnBlackJackScoreBar(engine::SceneObject& point) override {
        return Spawn(_config->ScoreViewPrefab, point);
    }

private:
    Foundation::Actor& Spawn(const engine::TemplateHandle& view, engine::SceneObject& point) const {
        return view.Instantiate<Foundation::Actor>(point, _container);
    }

    engine::Config<EnvironmentViewConfig> _config;
    engine::Scope* _container;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
};

}
