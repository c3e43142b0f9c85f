#include "features/blackjack/views/score/BlackJackScoreBarFillBarMonoComponent.hpp"

namespace Features::BlackJack {

void BlackJackScoreBarFillBarMonoComponent::OnCreated() {
    for (const FillBarData& data : _fillData)
        _sizes[data.Number] = data.Size;
    _bar = Ui::FillBarHorizontal(_barFillImage);
    _bar.Initialize();
}

void BlackJackScoreBarFillBarMonoComponent::OnStarted() {
    _subscriptions += _scoreCounter->Balance().OnValueChanged([this](const int& score) {
        const float width = WidthFor(score);
        _bar.SetBarSize(width, width > 0 ? 0.15f : 0, 0);
    });
    _subscriptions += GetRect().SizeChanged.Subscribe([this] { ShowAtOnce(); });
    ShowAtOnce();
}

void BlackJackScoreBarFillBarMonoComponent::Fill(bool isWhole) {
    _isWhole = isWhole;
    _bar.SetBarSize(WidthFor(ShownScore()), 0.6f, 0);
}

void BlackJackScoreBarFillBarMonoComponent::ShowAtOnce() { _bar.SetBarSizeForce(WidthFor(ShownScore())); }

int BlackJackScoreBarFillBarMonoComponent::ShownScore() const {
    return _isWhole ? MaxBarValue() : _scoreCounter->Balance().Value();
}

float BlackJackScoreBarFillBarMonoComponent::WidthFor(int score) const {
    if (score <= 0 || score > MaxBarValue())
        return 0;
    const auto& [firstNumber, firstSize] = _fillData.front();
    return Stretch() *
           (score > firstNumber ? _sizes.at(score) : float(score) / float(firstNumber) * firstSize);
}

float BlackJackScoreBarFillBarMonoComponent::Stretch() const {
    const float room = GetRect().Size().x - 2 * _barFillImage->GetRect().AnchoredPosition().x;
    return room / _fillData.back().Size;
}

}
