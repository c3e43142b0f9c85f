#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/kingdom/BiomeElementUpgradeData.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/build/TargetElementLook.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/components/VisualUIPlayerMonoComponent.hpp"

namespace Features::Kingdom {

// Shows on a building's button what the next step brings, and by its colours alone whether it can be paid.
class BuildMetaTargetElementViewMonoComponent final : public engine::Component {
public:
    static constexpr double SecondsForAPrice = 0.6; // until it has been read, as with all buttons

    void OnCreated() override;
    void Init(const BiomeElementUpgradeData& building);
    // Of its next step, as soon as the last one is paid, so that it can be read while the builders work.
    void ShowPrice(const BiomeElementUpgradeData& building);
    // Of the player's coins, those that other steps will take.
    void ShowCoinsUnderway(std::int64_t coins);
    // How long the player still needs to read it.
    double SecondsToRead() const;
    // After a step of the building: the picture and its marks make way for those of the next level.
    engine::Task<> PlayAlphaIconBuildAnimation();
    const engine::Transform& IconTransform() const { return _buildIcon->GetTransform(); }

private:
    // The rival who has broken the building.
    void ShowDestroyer();
    void SetupViewState();
    void ShowStars(const engine::Color& missing);
    void SetIconForCurrentBiome();
    engine::Task<> FadePicture(float alpha);

    engine::Ref<engine::Image> _card, _buildIcon, _backgroundPriceBuildImage;
    engine::Ref<engine::Text> _priceText;
    engine::Ref<engine::Button> _button;
    std::vector<engine::Ref<engine::Image>> _upgradeImages; // a star for each level
    engine::SpriteHandle _activeStarUpgrade, _nonActiveStarUpgrade;
    engine::Ref<engine::SceneObject> _maxLevelMarkIcon, _repairMark;
    engine::Ref<engine::CanvasGroup> _marks; // of a broken building
    engine::Ref<Ui::VisualUIPlayerMonoComponent> _destroyer;
    TargetElementLook _affordable, _tooExpensive, _finished;
    BiomeElementUpgradeData _building;
    int _price = 0;
    std::int64_t _coinsUnderway = 0;
    double _pricedAt = 0;
    engine::Subscription _money;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Raids::IFakePlayersService> _fakePlayersService;

    BOOST_DESCRIBE_CLASS(BuildMetaTargetElementViewMonoComponent, (), (), (),
                         (_card, _buildIcon, _backgroundPriceBuildImage, _priceText, _button, _upgradeImages,
                          _activeStarUpgrade, _nonActiveStarUpgrade, _maxLevelMarkIcon, _repairMark, _marks,
                          _destroyer, _affordable, _tooExpensive, _finished))
};

}
