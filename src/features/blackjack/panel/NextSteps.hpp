#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"

namespace Features::BlackJack {

// Leads on from a table where no hand can be played: to the island, if the player can pay a building there,
// and to the shop.
class NextSteps final : public engine::Component {
public:
    void SetShown(bool isShown);
    engine::Button& BuildButton() const { return *_buildButton; }

    void OnCreated() override;

private:
    bool CanBuild() const;
    // A discount may begin or end, and coins may come, while he looks.
    void FollowPrices();

    engine::Ref<engine::CanvasGroup> _group;
    engine::Ref<engine::Button> _buildButton, _shopButton;
    bool _isShown = false;
    engine::Tween _fade;
    engine::Subscription _upgrades;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    BOOST_DESCRIBE_CLASS(NextSteps, (), (), (), (_group, _buildButton, _shopButton))
};

}
