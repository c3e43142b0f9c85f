#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

#include <map>

namespace Features::BlackJack {

// How wide the score bar is at a hand's value.
struct FillBarData {
    int Number = 0;
    float Size = 0;
};
BOOST_DESCRIBE_STRUCT(FillBarData, (), (Number, Size))

// Fills the score bar as the hand grows.
class BlackJackScoreBarFillBarMonoComponent final : public engine::Component {
public:
    // Values above it empty the bar.
    int MaxBarValue() const { return _sizes.rbegin()->first; }

    // To its end, or to the hand's value.
    void Fill(bool isWhole);

    void OnCreated() override;
    void OnStarted() override;
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    void ShowAtOnce();
    int ShownScore() const;
    float WidthFor(int score) const;
    // On a tablet the bar is longer than its sizes say.
    float Stretch() const;

    engine::Ref<engine::Image> _barFillImage;
    std::vector<FillBarData> _fillData;
    std::map<int, float> _sizes;
    Ui::FillBarHorizontal _bar;
    bool _isWhole = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<ScoreCounter> _scoreCounter;
    BOOST_DESCRIBE_CLASS(BlackJackScoreBarFillBarMonoComponent, (), (), (), (_barFillImage, _fillData))
};

}
