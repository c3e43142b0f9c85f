#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/blackjack/ButtonLocation.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/panel/NextSteps.hpp"
#include "ui/menu/GameContentButtonsSortingMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::BlackJack {

// The screen over the table: places into which the hand's views and the timed content put theirs.
class BlackJackGamePanel final : public Ui::PanelBase, public IBlackJackGamePanel {
public:
    engine::Ref<Foundation::Actor>& GameModeButton() override { return _gameModeButton; }
    engine::SceneObject& DynamicButtonsRootLeft() const override { return _leftButtons->Holder(); }
    engine::SceneObject& DynamicButtonsRootRight() const override { return _rightButtons->Holder(); }
    engine::SceneObject& FoldButtonRoot() const override { return *_foldButtonRoot; }
    engine::SceneObject& EventBarRoot() const override { return *_eventBarRoot; }
    engine::SceneObject& ScoreBarRoot() const override { return *_scoreBarRoot; }
    engine::SceneObject& EnergyBarRoot() const override { return *_energyBarRoot; }
    engine::SceneObject& CollectableButtonRoot() const override { return *_collectableButtonRoot; }
    engine::SceneObject& ShopButtonRoot() const override { return *_shopButtonRoot; }
    engine::SceneObject& NextStealRoot() const override { return *_nextStealRoot; }
    // Events, modes and boosters stand on the right, offers on the left.
    void SortButton(ButtonLocation location, GlobalEvents::ContentType contentType,
                    engine::SceneObject& button) override;
    // None for a button without a place.
    engine::SceneObject* RootOf(ButtonLocation location) const;

    engine::Button& MoveToBuildMetaButton() const { return *_moveToBuildMetaButton; }
    NextSteps& Next() const { return *_nextSteps; }
    engine::Button& RulesButton() const override { return *_rulesButton; }
    // Everything that makes way for results, tutorials and changes of mode.
    engine::CanvasGroup& HideButtonsCanvasGroup() const override { return *_hideButtonsCanvasGroup; }
    engine::Image& DarkScreen() const override { return *_darkScreen; }

private:
    engine::Ref<Foundation::Actor> _gameModeButton;
    engine::Ref<engine::Button> _moveToBuildMetaButton, _rulesButton;
    engine::Ref<engine::CanvasGroup> _hideButtonsCanvasGroup;
    engine::Ref<Ui::GameContentButtonsSortingMonoComponent> _leftButtons, _rightButtons;
    engine::Ref<engine::SceneObject> _foldButtonRoot, _eventBarRoot, _scoreBarRoot, _energyBarRoot,
        _collectableButtonRoot, _shopButtonRoot, _nextStealRoot;
    engine::Ref<engine::Image> _darkScreen;
    engine::Ref<NextSteps> _nextSteps;

    BOOST_DESCRIBE_CLASS(BlackJackGamePanel, (), (), (),
                         (_moveToBuildMetaButton, _rulesButton, _hideButtonsCanvasGroup, _leftButtons,
                          _rightButtons, _foldButtonRoot, _eventBarRoot, _scoreBarRoot, _energyBarRoot,
                          _collectableButtonRoot, _shopButtonRoot, _nextStealRoot, _darkScreen, _nextSteps))
};

}
