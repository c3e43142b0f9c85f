#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::BlackJack {

// What one value of a hand pays.
class BlackJackRulesRewardView final : public engine::Component {
public:
    int ScoreCount() const { return _scoreCount; }
    void Initialize(std::string text) { _rewardText->SetText(std::move(text)); }
    // Shows another card until ResetSprite.
    void SetSprite(engine::SpriteHandle sprite);
    void ResetSprite();

private:
    int _scoreCount = 0;
    engine::Ref<engine::Text> _rewardText;
    engine::Ref<engine::Image> _cardIcon;
    engine::SpriteHandle _cachedSprite;
    BOOST_DESCRIBE_CLASS(BlackJackRulesRewardView, (), (), (), (_scoreCount, _rewardText, _cardIcon))
};

// The bet that multiplies it.
class BlackJackRulesBetView final : public engine::Component {
public:
    void Initialize(std::string multiplierText, engine::Color outlineColor, engine::Color underlayColor,
                    engine::SpriteHandle panelImageSprite);

private:
    engine::Ref<engine::Text> _multiplierText;
    engine::Ref<engine::Image> _panelImage;
    BOOST_DESCRIBE_CLASS(BlackJackRulesBetView, (), (), (), (_multiplierText, _panelImage))
};

class BlackJackRulesPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> BetsTitle;
    std::vector<engine::Ref<BlackJackRulesRewardView>> RuleViews;

private:
    BOOST_DESCRIBE_CLASS(BlackJackRulesPanel, (), (BetsTitle, RuleViews), (), ())
};

class BlackJackRulesPanelPresenter final : public Ui::PanelPresenter<BlackJackRulesPanel> {
public:
    engine::Task<> Initialize() override;
    void SetRulesSprite(const engine::SpriteHandle& sprite);
    void ResetRulesSprite();

private:
    engine::Inject<IBlackJackRulesService> _rulesService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _contentOpener;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<MultiplierUIPanelConfiguration> _multiplierLook;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
